import type {
  AdahyBasketRecord,
  MirelCampaignBasketRecord,
  ProjectInstalmentRecord,
  SeasonalDonationRecord,
} from '../../services/records/basket';
import type { PaidThroughId } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import type { Run } from '../../store/run';
import { basketOwner } from '../../store/selectors';
import { roundMoney } from '../../theme/format';
import { generalCountry } from '../session/homeRequest';

type Session = Pick<Run, 'api' | 'getState'>;

/** Donor and guest as the session holds them. */
const held = ({ getState }: Session) => {
  const { donorId, tempDonorId } = getState().auth;
  return { DonorId: donorId, TempDonorId: tempDonorId };
};

const owner = ({ getState }: Session) => {
  const { DonorId, TempDonorId } = basketOwner(getState());
  return { DonorId, TempDonorId };
};

const appFields = ({ api }: Session) => ({
  AppID: 1,
  IsIOS: api.isIOS,
  AppVersion: api.currentVersion,
  LanguageId: api.language,
});

/** What the records of the newer insert requests begin with; the donor and guest ids as held. */
export const recordBasis = (session: Session, remarks: string) => ({
  ...held(session),
  ...appFields(session),
  Remarks: remarks,
});

/** A sadaqa or zakat of one of the home page's categories. */
export async function seasonalRecord(
  run: Run,
  {
    categoryId,
    amount,
    paidThroughId,
    countryId,
  }: { categoryId: Id; amount: number; paidThroughId: PaidThroughId | 0; countryId?: Id },
): Promise<SeasonalDonationRecord> {
  const { api } = run;
  const CountryID = countryId || (await generalCountry(run));
  const { DonorId, TempDonorId } = held(run);
  return {
    DonorID: DonorId,
    TempDonorID: TempDonorId,
    CategoryID: categoryId,
    LanguageID: api.language,
    Amount: amount,
    Count: 1,
    CountryID,
    PaidThroughId: paidThroughId,
    AppID: 1,
    IsIOS: api.isIOS,
    Remarks: 'Ramadan Sadaka Add to Basket',
    AppVersion: api.currentVersion,
  };
}

export const sacrificeRecord = (
  session: Session,
  fields: Pick<AdahyBasketRecord, 'ItemCost' | 'AccountTypeId' | 'Count' | 'CountryId'>,
): AdahyBasketRecord => ({ ...recordBasis(session, 'Adahy'), ...fields });

type Instalment = Omit<ProjectInstalmentRecord, keyof ReturnType<typeof recordBasis>>;

export const instalmentRecord = (session: Session, fields: Instalment): ProjectInstalmentRecord => ({
  ...recordBasis(session, 'Project Installments'),
  ...owner(session),
  ...fields,
  Deposit: roundMoney(fields.Deposit),
  SuggestedBudget: fields.SuggestedBudget || null,
});

export type MirelDonation = Omit<MirelCampaignBasketRecord, keyof ReturnType<typeof recordBasis>>;

/** The first donation to a campaign, always by the donor who has just made it. */
export const mirelCampaignRecord = (session: Session, fields: MirelDonation): MirelCampaignBasketRecord => ({
  ...recordBasis(session, 'Mirel Create Campaign'),
  TempDonorId: 0,
  ...fields,
});

export type MirelContribution = Omit<MirelDonation, 'MirelId'>;

export const mirelContributionRecord = (session: Session, fields: MirelContribution) => ({
  ...recordBasis(session, 'Mirel Contributed'),
  ...fields,
});
