import type { Id } from '../../services/records/replies';
import { act } from '../../store/run';
import type { Thunk } from '../../store/store';
import { roundMoney } from '../../theme/format';
import { showRefusal } from '../common/toasts';
import { type AddOnChoice, givenWith } from './addOns';
import { lineTotal } from './giving';
import { AddProductToBasketAction, type ProductOptions, type ReportedLine } from './inserts';
import type { Press } from './press/insertLine';
import type { LinesOptions } from './press/lines';

/** What keeps a donation back. */
export interface Problem<Choices extends object = object> {
  title: string;
  message: string;
  /** What the page chooses for the donor, who can then press again. */
  instead?: Partial<Choices>;
}

export const tellProblem = act((run, { message, title }: Problem) => showRefusal(run, message, title));

/** One kind of donation: what the donor chooses, what it costs, and what a press of its buttons does. */
export interface DonationTable<Choices extends object> {
  /** As the page opens. */
  choices: Choices;
  /** In QAR, without add-ons; 0 while there is nothing to give. */
  price(choices: Choices): number;
  /** How many equal parts the price has; 0 for one sum. */
  parts?(choices: Choices): number;
  /** What the donor hears in place of giving. */
  problem?(choices: Choices): Problem<Choices> | undefined;
  /** Fields that are wrong: their words, or `true` for a mark alone. */
  rules?: { readonly [Name in keyof Choices]?: (value: Choices[Name], choices: Choices) => string | true | undefined };
  /** The package of small donations that can go along, with some choices or with all. */
  addOns?: {
    packageId: Id | undefined;
    isOffered?(choices: Choices): boolean;
    reports?: LinesOptions;
  };
  /** An action that puts the donation into the basket, with whatever the press brings along. */
  give(choices: Choices, press: Press): Thunk<Promise<unknown>>;
}

const sumOf = (addOns: readonly AddOnChoice[]): number => addOns.reduce((sum, choice) => sum + givenWith(choice), 0);

/** What the donor is about to give. */
export const donationTotal = <Choices extends object>(
  { price }: Pick<DonationTable<Choices>, 'price'>,
  choices: Choices,
  addOns: readonly AddOnChoice[] = [],
): number => roundMoney(price(choices) + sumOf(addOns));

/** How many equal parts the total has; 0 where it is one sum, or a mixed one. */
export function donationParts<Choices extends object>(
  { parts }: Pick<DonationTable<Choices>, 'parts'>,
  choices: Choices,
  addOns: readonly AddOnChoice[] = [],
): number {
  const count = sumOf(addOns) ? 0 : (parts?.(choices) ?? 0);
  return count > 1 ? count : 0;
}

/** Of a donation that is one basket line: it costs what the posted line costs. */
export const oneLine = <Choices extends object>(
  line: (choices: Choices) => ReportedLine,
  options?: Omit<ProductOptions, keyof Press>,
): Pick<DonationTable<Choices>, 'price' | 'give'> => ({
  price: choices => lineTotal(line(choices)),
  give: (choices, press) => AddProductToBasketAction(line(choices), { ...options, ...press }),
});
