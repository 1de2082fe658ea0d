import { TermsAndConditions } from '../../components/form/TermsAndConditions';
import { TextField } from '../../components/form/TextField';
import { Heading } from '../../components/page/Heading';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';

interface FieldProps {
  label: string;
  value: string;
  isWrong: boolean;
  onChange: (text: string) => void;
  caption: string;
}

const Field = ({ label, value, isWrong, onChange, caption }: FieldProps) => (
  <Box gap="s">
    <TextField
      label={`${label}*`}
      value={value}
      onChangeText={onChange}
      error={isWrong}
      touched={isWrong}
      autoCapitalize="none"
    />
    <Text variant="Caption_1_Regular" marginHorizontal="s">
      {caption}
    </Text>
  </Box>
);

interface ProjectExtraDetailsProps {
  projectName: string;
  setProjectName: (text: string) => void;
  dedicateInNameOf: string;
  setDedicateInNameOf: (text: string) => void;
  projectError: boolean;
  setProjectError: (isWrong: boolean) => void;
  InNameOfError: boolean;
  setInNameOfError: (isWrong: boolean) => void;
  checkbox: boolean;
  setCheckbox: (isAccepted: boolean) => void;
}

/** What a project of the donor's own is called, and in whose name it is built. */
export function ProjectExtraDetails({
  projectName,
  setProjectName,
  dedicateInNameOf,
  setDedicateInNameOf,
  projectError,
  setProjectError,
  InNameOfError,
  setInNameOfError,
  checkbox,
  setCheckbox,
}: ProjectExtraDetailsProps) {
  const texts = appStrings.addToBasket;
  return (
    <Box gap="l">
      <Heading>{texts.fillTheProjectDetails}</Heading>
      <Field
        label={texts.projectName}
        value={projectName}
        isWrong={projectError}
        onChange={text => {
          setProjectName(text);
          setProjectError(false);
        }}
        caption={texts.projectNameWillBeShowOnProjectBanner}
      />
      <Field
        label={texts.dedicateInNameOf}
        value={dedicateInNameOf}
        isWrong={InNameOfError}
        onChange={text => {
          setDedicateInNameOf(text);
          setInNameOfError(false);
        }}
        caption={texts.projectMirelWillAeAssignedToTheDedicatePerson}
      />
      <TermsAndConditions
        text1={texts.agreeToThe.trim()}
        text2={texts.termsConditions}
        checkbox={checkbox}
        setCheckbox={setCheckbox}
      />
    </Box>
  );
}
