import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { TermsAndConditions } from '../form/TermsAndConditions';
import { TextField } from '../form/TextField';
import { Heading } from '../page/Heading';
import type { Donation } from './useDonation';

type Choices = Record<'projectName' | 'inNameOf', string> & { hasAgreed: boolean };

/** What a project of the donor's own is called, and in whose name it is built. */
export function ProjectForm({
  choices,
  choose,
  marked,
}: Pick<Donation<Choices>, 'choices' | 'choose'> & { marked: readonly PropertyKey[] }) {
  const texts = appStrings.addToBasket;
  return (
    <Box gap="l">
      <Heading>{texts.fillTheProjectDetails}</Heading>
      <TextField
        label={`${texts.projectName}*`}
        value={choices.projectName}
        fault={marked.includes('projectName') || undefined}
        onChange={projectName => choose({ projectName })}
        note={texts.projectNameWillBeShowOnProjectBanner}
        autoCapitalize="none"
      />
      <TextField
        label={`${texts.dedicateInNameOf}*`}
        value={choices.inNameOf}
        fault={marked.includes('inNameOf') || undefined}
        onChange={inNameOf => choose({ inNameOf })}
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
