import { TermsAndConditions } from '../../components/form/TermsAndConditions';
import { TextField } from '../../components/form/TextField';
import type { Form } from '../../components/form/useForm';
import { Heading } from '../../components/page/Heading';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import type { ProjectNames } from './addToBasket';

interface ProjectExtraDetailsProps {
  names: Form<ProjectNames>;
  hasAgreed: boolean;
  setAgreed: (hasAgreed: boolean) => void;
}

/** What a project of the donor's own is called, and in whose name it is built. */
export function ProjectExtraDetails({ names: { field }, hasAgreed, setAgreed }: ProjectExtraDetailsProps) {
  const texts = appStrings.addToBasket;
  // Empty fields are marked once the donor wants to give, not before.
  const name = (of: keyof ProjectNames) => ({ ...field(of), onLeave: undefined });
  return (
    <Box gap="l">
      <Heading>{texts.fillTheProjectDetails}</Heading>
      <TextField
        {...name('projectName')}
        label={`${texts.projectName}*`}
        note={texts.projectNameWillBeShowOnProjectBanner}
        autoCapitalize="none"
      />
      <TextField
        {...name('inNameOf')}
        label={`${texts.dedicateInNameOf}*`}
        note={texts.projectMirelWillAeAssignedToTheDedicatePerson}
        autoCapitalize="none"
      />
      <TermsAndConditions
        text1={texts.agreeToThe.trim()}
        text2={texts.termsConditions}
        value={hasAgreed}
        onChange={setAgreed}
      />
    </Box>
  );
}
