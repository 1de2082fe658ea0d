/*
 * Prepares the title, picture, amount and payment rows that the pages of an instalment plan show.
 * Where there is an `item`, its fields alone are used, even if one is missing; `project` serves
 * only without it. A missing amount becomes 0, while title and image may stay undefined.
 */
import type { PlanFigures } from '../../domain/giving/instalments';
import type { InstalmentProject } from '../../domain/giving/ways/instalmentDonation';
import { money } from '../../localization/money';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';

/** What the pages of a plan say about its project. */
export const projectOf = ({ item, project }: InstalmentProject) => ({
  title: item ? (pick(item, 'Title') ?? item.TitleAr) : project?.AccountName,
  image: item ? (item.image ?? item.Image) : project?.Image,
  amount: (item ? item.DefaultAmount : project?.Amount) ?? 0,
});

/** What follows the first payment. */
export function planRows({ monthly, months }: PlanFigures) {
  const { MonthlyInstallment, InstallmentMonthes, Months } = appStrings.InstallemntStrings;
  return [
    { title: MonthlyInstallment, detail: money(monthly) },
    { title: InstallmentMonthes, detail: `${months} ${Months}` },
  ];
}
