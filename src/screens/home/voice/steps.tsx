import type { ReactNode } from 'react';
import type { appStrings } from '../../../localization/strings';
import { Asking, Choosing, Listening, SettingAmount } from './pictures';

type Words = keyof typeof appStrings.SiriOnboarding;

interface Step {
  title: Words;
  text: Words;
  /** The text tells what becomes of the words that the donor says first. */
  hasPhrase?: true;
  Picture(props: { isEnglish: boolean }): ReactNode;
}

/** How to give by voice. */
export const steps: readonly Step[] = [
  { title: 'donationsHandsFree', text: 'easierGivingWithSiri', Picture: Listening },
  { title: 'askSiri', text: 'phraseDesc', hasPhrase: true, Picture: Asking },
  { title: 'selectCategory', text: 'selectCategoryDesc', Picture: Choosing },
  { title: 'donationAmountTitle', text: 'donationAmountDesc', Picture: SettingAmount },
];
