import type { IconName } from '../../assets/icons';
import { BANK, CARD, type Purpose, SMS } from '../../domain/commitments/deductions';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { settings } from '../../settings';
import { ALL_PAYMENT_TYPES } from '../../store/slices/commitments';

type TextKey = 'listAll' | 'deductionBank' | 'deductionCreditCard' | 'deductionSMS';

/** The ways of paying by which a donor narrows the list. */
export const paymentTypes: readonly { id: number; text: TextKey }[] = [
  { id: ALL_PAYMENT_TYPES, text: 'listAll' },
  { id: BANK, text: 'deductionBank' },
  { id: CARD, text: 'deductionCreditCard' },
  { id: SMS, text: 'deductionSMS' },
];

export const nameOf = ({ text }: { text: TextKey }): string => legacyStrings[text];

const icons: Partial<Record<number, IconName>> = { [BANK]: 'building', [CARD]: 'card' };

export const iconOf = (paymentTypeId: number): IconName => icons[paymentTypeId] ?? 'message';

export const hasArrears = ({ arrears }: Purpose): boolean => Boolean(arrears?.Sub?.length);

/** The service names pictures by their path; some come whole. */
const onPortal = (path: string) => (/^https?:/.test(path) ? path : `${settings.imagesUrl}${path.replace(/^\//, '')}`);

/** The face of somebody for whom something is due, or the project. */
export function pictureOf(purpose: Purpose): string | undefined {
  const photo = hasArrears(purpose) && purpose.arrears?.Photo;
  if (photo) return onPortal(`exportpath/${photo}`);
  return purpose.project?.Image ? onPortal(purpose.project.Image) : undefined;
}

/** What the page of a deduction is doing: one thing at a time. */
export type Stage =
  { name: 'idle' } | { name: 'asking' | 'sending'; turnsOn: boolean } | { name: 'askingToCancel' | 'cancelling' };

export function questionOf(stage: Stage): string | undefined {
  const { confirmStart, confirmStop, confirmCancel } = appStrings.deductions;
  if (stage.name === 'askingToCancel') return confirmCancel;
  return stage.name === 'asking' ? (stage.turnsOn ? confirmStart : confirmStop) : undefined;
}
