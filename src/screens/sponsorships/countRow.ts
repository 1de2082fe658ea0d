import { appStrings } from '../../localization/strings';

/** Tells how many are paid for, where it isn't one. */
export const countRow = ({ length }: readonly unknown[]) =>
  length === 1 ? [] : [{ title: appStrings.sponsorships.count, detail: String(length) }];
