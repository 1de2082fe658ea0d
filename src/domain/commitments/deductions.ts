import { appStrings } from '../../localization/strings';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { ProjectItem } from '../../services/records/catalogue';
import type { DeductionRecord, LatePayments } from '../../services/records/commitments';
import { refused } from '../../services/refused';
import { request } from '../../store/request';
import { act } from '../../store/run';
import { donorIdOf } from '../../store/selectors';
import { ALL_PAYMENT_TYPES } from '../../store/slices/commitments';
import { actHere, type Visit } from '../../store/visit';
import { showRefusal } from '../common/toasts';

const { contributionProject, sponsorshipsProject } = projectTypesPaidThroughID;

/** The donor's recurring donations: those that run, and the others. */
export const fetchMyDeductions = request(
  'MYDEDUCTIONS_FETCH',
  ({ api }) => api.GetDonorSponsorShipsMonthlyPayment,
  deductions => ({
    myActiveDeductions: deductions.filter(({ IsActive }) => IsActive),
    myInActiveDeductions: deductions.filter(({ IsActive }) => !IsActive),
  }),
  { started: ([paymentType]) => ({ paymentType }) },
);

/** Ways in which a deduction is paid. */
export const BANK = 0;
export const SMS = 6;
export const CARD = 8;

/** Each way of payment counts its deductions by itself. */
export const deductionKey = ({ Id, PaymentTypeId }: DeductionRecord): string => `${Id} ${PaymentTypeId}`;

const isSponsorship = ({ PaidthroughId }: DeductionRecord): boolean => PaidthroughId === sponsorshipsProject;

/** What the service has made of a change. Without an answer its own records tell, if they can be read. */
type Outcome = 'done' | 'refused' | 'unknown';

async function outcomeOf(reply: unknown, lookUp: () => Promise<boolean | undefined>): Promise<Outcome> {
  const isDone = reply ?? (await lookUp());
  if (isDone === undefined) return 'unknown';
  return isDone === false || refused(Object(isDone)) ? 'refused' : 'done';
}

/** Tells the donor, who then finds the new state in the list; a refusal leaves them where they are. */
function conclude(run: Visit, outcome: Outcome, leaves = outcome !== 'refused'): void {
  const { done, failed, unsure } = appStrings.deductions;
  if (outcome === 'done') run.showToast({ type: 'success', message: done });
  else if (outcome === 'refused') showRefusal(run, failed);
  else run.showToast({ type: 'warning', message: unsure });
  if (!run.isHere()) void run.dispatch(fetchMyDeductions(run.getState().myDeductions.paymentType));
  else if (leaves) run.navigation.goBack();
}

interface Change {
  isDone: boolean;
  /** The donor is still there, and may go on to cancel the sponsorship that is no longer paid for. */
  mayCancel: boolean;
}

/** Stops a deduction, or starts it again. */
export const switchDeduction = actHere(async (run, deduction: DeductionRecord, isOn: boolean): Promise<Change> => {
  const { api, getState } = run;
  const { Id, PaymentTypeId } = deduction;
  const reply = await api.UpdateDeductionState(Id, PaymentTypeId, isOn, donorIdOf(getState()));
  const outcome = await outcomeOf(reply, async () => {
    const all = await api.GetDonorSponsorShipsMonthlyPayment(ALL_PAYMENT_TYPES);
    const now = all?.find(each => deductionKey(each) === deductionKey(deduction));
    return now && now.IsActive === isOn;
  });
  const isDone = outcome === 'done';
  const mayCancel = isDone && !isOn && isSponsorship(deduction) && run.isHere();
  if (!mayCancel) conclude(run, outcome);
  return { isDone, mayCancel };
});

/** Cancels the sponsorship that a stopped deduction has paid for. */
export const cancelSponsorship = actHere(async (run, { Id, PaidFor, SponsoredId }: DeductionRecord): Promise<void> => {
  const { api, getState } = run;
  const reply = await api.CancelSponsorShip(Id, PaidFor ?? null, SponsoredId ?? null, donorIdOf(getState()));
  const outcome = await outcomeOf(reply, async () => {
    const sponsorships = await api.GetDonorSponsorShipWithAmount();
    return sponsorships && !sponsorships.some(({ SponsorshipId }) => String(SponsorshipId) === String(PaidFor));
  });
  // The stop before it stands, whatever became of this.
  conclude(run, outcome, true);
});

/** What a deduction pays for, as far as there is more to tell. */
export interface Purpose {
  /** Of a sponsorship. */
  arrears?: LatePayments;
  project?: ProjectItem;
}

/** Whether the service can tell how its months are paid; a standing order is a matter between the donor and the bank. */
const isFollowed = (deduction: DeductionRecord): deduction is DeductionRecord & { PaidFor: number } =>
  deduction.PaidFor !== undefined && [SMS, CARD].includes(deduction.PaymentTypeId);

/** Whether the service can tell which months of it are overdue. */
export const tellsOverdue = (deduction: DeductionRecord): boolean => isFollowed(deduction) && isSponsorship(deduction);

/** Nothing when the service doesn't answer. */
export const loadPurpose = act(async ({ api }, deduction: DeductionRecord): Promise<Purpose | undefined> => {
  if (!isFollowed(deduction)) return {};
  const { PaidFor, PaidthroughId } = deduction;
  if (isSponsorship(deduction)) {
    const found = await api.GetDonorSponsorShipsLatePayments(PaidFor, null);
    return found && { arrears: found[0] };
  }
  if (PaidthroughId !== contributionProject) return {};
  const project = await api.GetDonationDetails(PaidFor, contributionProject, true, 0, undefined);
  return project === undefined ? undefined : { project: project ?? undefined };
});
