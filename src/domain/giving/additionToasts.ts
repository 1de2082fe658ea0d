import { appStrings } from '../../localization/strings';
import type { Run } from '../../store/run';
import { showRefusal, showThanks } from '../common/toasts';
import type { InsertReply } from './giving';

type Refusal = Pick<InsertReply, 'IsDublicated' | 'Message'>;

/** Why the basket doesn't take something, in the service's words where it has some. */
export const reasonOf = ({ IsDublicated, Message }: Refusal = {}): string | undefined =>
  IsDublicated ? appStrings.giving.alreadyThere : Message;

/** Where the basket holds it already, a tap shows it there. */
export const showAddFailure = ({ navigation, showToast }: Run, refusal?: Refusal): void =>
  showToast({
    title: appStrings.addToBasket.AnoouncementAddBasketFail,
    message: reasonOf(refusal) || appStrings.addToBasket.anErrorOcuured,
    type: 'error',
    onPress: refusal?.IsDublicated ? () => navigation.navigate('CartPage1') : undefined,
  });

/** A tap on this confirmation opens the basket. */
export function confirmAddition({ navigation, showToast }: Run, opensBasket = true): void {
  showToast({
    title: appStrings.addToBasket.AnoouncementAddBasketSucces,
    message: appStrings.addToBasket.AnoouncementAddBasketSuccesDesc,
    type: 'success',
    onPress: opensBasket ? () => navigation.navigate('CartPage1') : undefined,
  });
}

export const thankForAddition = (run: Run): void =>
  showThanks(run, appStrings.addToBasket.AnoouncementAddBasketSuccesDesc);

/** A tap on it opens the basket. */
const warn = ({ navigation, showToast }: Run, title: string, message: string): void =>
  showToast({ title, message, type: 'warning', onPress: () => navigation.navigate('CartPage1') });

/** Nobody knows whether it was added: the basket can't be read either. */
export const tellUnsure = (run: Run): void => warn(run, appStrings.giving.unsure, appStrings.giving.unsureText);

/** An unfinished donation has left something behind. */
export const tellPart = (run: Run, reason?: string): void =>
  warn(run, appStrings.giving.partStays, reason || appStrings.giving.partStaysText);

/** Some lines were refused, the rest was added. */
export function tellRefused(run: Run, refused: readonly InsertReply[]): void {
  for (const refusal of refused)
    showRefusal(run, reasonOf(refusal) || appStrings.addToBasket.anErrorOcuured, appStrings.giving.notAll);
}

/** Some of several lines were added. */
export function tellShare(run: Run, added: number, all: number, reason?: string): void {
  const { notAll, addedOf } = appStrings.giving;
  showRefusal(run, [`${addedOf} ${added} / ${all}`, reason].filter(Boolean).join('\n'), notAll);
}
