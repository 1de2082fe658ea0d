import type { Draft } from '../../components/form/form';
import type { Phone } from '../../components/form/phone';
import type { Person } from './PersonPage';

interface Drafts {
  person: Draft<Person>;
  phone: Draft<{ phone: Phone }>;
}

/** How reports call the pages of a registration by user name. */
export const stepNames = {
  account: 'complete data Register 1',
  person: 'complete data Register 2',
  phone: 'complete data Register 3',
};

/** The later pages as they were left: a donor whose user name is refused goes back to the first, and on again. */
export const drafts: Drafts = { person: {}, phone: {} };

export function forgetDrafts(): void {
  drafts.person = {};
  drafts.phone = {};
}
