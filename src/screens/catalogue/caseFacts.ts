import type { CaseArea } from '../../domain/catalogue/cases';
import { legacyStrings } from '../../localization/legacyStrings';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { AssistanceCase } from '../../services/records/catalogue';
import { amountWithCama, getCountryFlag } from '../../theme/format';

const boundToNoCountry = new Set(['غير مشروطة', 'Unrestricted']);

/** An area is known by where it stands: not every one can be asked for by an id. */
export const spotOf = ({ place }: CaseArea): string => `${place.latitude} ${place.longitude}`;

export const titleOf = ({ TitleEn, ZokhrId }: AssistanceCase): string => `${TitleEn ?? ''}${ZokhrId ?? ''}`;

export const flagOf = ({ CountryId, CountryName = '' }: AssistanceCase): string | undefined =>
  CountryId && !boundToNoCountry.has(CountryName) ? getCountryFlag(CountryId) : undefined;

interface AmountLine {
  label: string;
  amount: string;
}

const line = (label: string, amount?: number): AmountLine => ({
  label,
  amount: `${amountWithCama(amount)} ${legacyStrings.QR}`,
});

/** What the case costs or still lacks, and the price of one unit; the donor sets all other amounts. */
export function amountsOf(item: AssistanceCase): AmountLine[] {
  const { TotalCost = 0, IsNew, TypeId, DefaultAmount = 0, PaidThroughId, AmountRemaining = 0 } = item;
  const { cost, totalAmount, remainingAmount, unitPrice } = legacyStrings;
  const lines: AmountLine[] = [];
  if (TotalCost > 0 && Number(IsNew) === 1) lines.push(line(TypeId === 3 ? cost : totalAmount, DefaultAmount));
  else if (PaidThroughId !== projectTypesPaidThroughID.generalProject && AmountRemaining > 0)
    lines.push(line(remainingAmount, AmountRemaining));
  if (PaidThroughId === projectTypesPaidThroughID.seasonalProject && DefaultAmount > 0)
    lines.push(line(unitPrice, DefaultAmount));
  return lines;
}

/** What is shared of a case, under the names by which everything else is. */
export const shared = (item: AssistanceCase) => ({
  ...item,
  ShareLinkAr: item.LinkArName,
  ShareLinkEn: item.LinkENName,
  ArName: item.AccountName,
  EnName: item.AccountName,
  DefaultAccountTypeId: item.AccountTypeId,
});
