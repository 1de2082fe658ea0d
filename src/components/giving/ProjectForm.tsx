import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { TermsAndConditions } from '../form/TermsAndConditions';
import { TextField } from '../form/TextField';
import type { Field } from '../form/useForm';
import { Heading } from '../page/Heading';

interface ProjectFormProps {
  field(name: 'projectName' | 'inNameOf'): Field<string>;
  choices: { hasAgreed: boolean };
  choose(changes: { hasAgreed: boolean }): void;
}

/** What a project of the donor's own is called, and in whose name it is built. */
export function ProjectForm({ field, choices, choose }: ProjectFormProps) {
  const texts = appStrings.addToBasket;
  // Empty fields are marked once the donor wants to give, not before.
  const name = (of: Parameters<typeof field>[0]) => ({ ...field(of), onLeave: undefined });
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
        value={choices.hasAgreed}
        onChange={hasAgreed => choose({ hasAgreed })}
      />
    </Box>
  );
}
