import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { TermsAndConditions } from '../form/TermsAndConditions';
import { TextField } from '../form/TextField';
import type { Field } from '../form/useForm';
import { Heading } from '../page/Heading';

interface ProjectNamesProps {
  field(name: 'projectName' | 'inNameOf'): Field<string>;
}

/** What a project is called, and in whose name it is built: its sign tells both. */
export const ProjectNames = ({ field }: ProjectNamesProps) => {
  const texts = appStrings.addToBasket;
  return (
    <>
      <TextField
        {...field('projectName')}
        label={`${texts.projectName}*`}
        note={texts.projectNameWillBeShowOnProjectBanner}
        autoCapitalize="none"
      />
      <TextField
        {...field('inNameOf')}
        label={`${texts.dedicateInNameOf}*`}
        note={texts.projectMirelWillAeAssignedToTheDedicatePerson}
        autoCapitalize="none"
      />
    </>
  );
};

interface ProjectFormProps extends ProjectNamesProps {
  choices: { hasAgreed: boolean };
  choose(changes: { hasAgreed: boolean }): void;
}

/** What a donor settles before they give a whole project. */
export function ProjectForm({ field, choices, choose }: ProjectFormProps) {
  const texts = appStrings.addToBasket;
  return (
    <Box gap="l">
      <Heading>{texts.fillTheProjectDetails}</Heading>
      {/* Empty fields are marked once the donor wants to give, not before. */}
      <ProjectNames field={name => ({ ...field(name), onLeave: undefined })} />
      <TermsAndConditions
        text1={texts.agreeToThe.trim()}
        text2={texts.termsConditions}
        value={choices.hasAgreed}
        onChange={hasAgreed => choose({ hasAgreed })}
      />
    </Box>
  );
}
