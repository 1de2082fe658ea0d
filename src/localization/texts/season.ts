import type { Texts } from '../texts';

/** What the pages of a season say beside the common texts. */
export const season = {
  collected: ['Donation amount', 'اجمالي التبرعات'],
  beneficiaries: ['Beneficiaries', 'عدد المستفيدين'],
  beneficiary: ['Beneficiaries', 'مستفيد'],
} satisfies Texts;
