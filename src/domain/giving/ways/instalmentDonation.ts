import { legacyStrings } from '../../../localization/legacyStrings';
import { appStrings } from '../../../localization/strings';
import { inLanguage } from '../../../platform/reports';
import { act } from '../../../store/run';
import { roundMoney } from '../../../theme/format';
import type { DonationTable } from '../donation';
import { AddProjectInstalmentToBasket } from '../inserts';
import { longestPeriod, type PlanFigures, planFigures } from '../instalments';
import type { ListedItem, LoadedItem } from './cause';
import { noProject, type ProjectChoices, projectForm } from './ownProject';

/** Whose cost is spread over months: the row of a list, else the project whose page was loaded. */
export interface InstalmentProject {
  item?: ListedItem;
  project?: LoadedItem | null;
}

/** A plan on its way to the last page. */
export interface InstalmentPlan extends InstalmentProject {
  numberOfMonth: number | string;
  AdvancePayemnt: number;
  projectAmount: number;
  fromDonateNow?: boolean;
}

/** What the donor is about to agree to. Nobody counts the fraction of a first payment. */
export const agreedFigures = ({ projectAmount, AdvancePayemnt, numberOfMonth }: InstalmentPlan): PlanFigures =>
  planFigures(projectAmount, { deposit: Math.trunc(AdvancePayemnt), months: Number(numberOfMonth) });

/** Gives a project by the month: the first payment is made now. */
export const instalmentDonation = (plan: InstalmentPlan): DonationTable<ProjectChoices> => ({
  choices: noProject,
  ...projectForm,
  price: () => roundMoney(plan.AdvancePayemnt),
  give: ({ projectName, inNameOf }, press) =>
    AddProjectInstalmentToBasket(
      {
        projectItem: plan.project ?? plan.item ?? {},
        item: plan.item,
        Deposit: plan.AdvancePayemnt,
        SelectedInstalmentMonth: plan.numberOfMonth,
        SuggestedBudget: null,
        inNameOf,
        projectName,
      },
      press,
    ),
});

interface PlanChoices {
  /** 0 while there is none. */
  deposit: number;
  /** As it was picked, "1" to "12". */
  months?: string;
}

export const periods: readonly string[] = Array.from({ length: longestPeriod }, (_, index) => String(index + 1));

/** What is wrong with a first payment: it is at least a fifth, and at most all. */
function depositFault(deposit: number, amount: number): string | true | undefined {
  if (deposit > amount) return legacyStrings.donationAmountCouldntBeMoreThanProjectTotalCost;
  return deposit < planFigures(amount).deposit ? true : undefined;
}

/** A plan of the donor's own. Nothing is given yet: once it is whole, a press takes it to the last page. */
export const ownPlan = (projectAmount: number, of: InstalmentProject): DonationTable<PlanChoices> => ({
  choices: { deposit: 0, months: undefined },
  rules: { deposit: deposit => depositFault(deposit, projectAmount) },
  price: ({ deposit, months }) => (months && !depositFault(deposit, projectAmount) ? deposit : 0),
  give: act(async ({ navigation, sessionRecording }, { deposit, months = '' }) => {
    sessionRecording.logEvent('custom_call_to_action', {
      pageName: inLanguage('Custom_Installement_{language}'),
      action: appStrings.giftStrings.next,
    });
    const plan = { numberOfMonth: months, AdvancePayemnt: deposit, projectAmount, fromDonateNow: true };
    navigation.navigate('InstallementAddToBasket', { ...of, ...plan });
  }),
});
