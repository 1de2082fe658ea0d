import { appStrings } from '../../../localization/strings';
import type { DonationTable, Problem } from '../donation';

/** A project that a donor pays alone gets a name, and somebody it is dedicated to. */
export interface ProjectChoices {
  projectName: string;
  inNameOf: string;
  hasAgreed: boolean;
}

export const noProject: ProjectChoices = { projectName: '', inNameOf: '', hasAgreed: false };

/** The message tells what is missing; the empty field is only marked. */
const given = (name: string) => (name ? undefined : true);

function emptyNames({ projectName, inNameOf }: ProjectChoices): Problem | undefined {
  const { announcementError: title, fillTheProjectDetails: message } = appStrings.addToBasket;
  return projectName && inNameOf ? undefined : { title, message };
}

export function openTerms({ hasAgreed }: Pick<ProjectChoices, 'hasAgreed'>): Problem | undefined {
  const { termsAndConditions: title, pleaseAgreeToTermsAndConditions: message } = appStrings.addToBasket;
  return hasAgreed ? undefined : { title, message };
}

/** What its form asks for. */
export const projectForm: Required<Pick<DonationTable<ProjectChoices>, 'problem' | 'rules'>> = {
  problem: choices => emptyNames(choices) ?? openTerms(choices),
  rules: { projectName: given, inNameOf: given },
};
