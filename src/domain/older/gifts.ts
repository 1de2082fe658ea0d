import type { GiftRecord } from '../../services/records/gifts';
import { act, type Run } from '../../store/run';
import { showRefusal } from '../common/toasts';
import { giftSetter } from '../giving/gifts';
import { costOf, type InsertReply, idsOf } from '../giving/giving';

interface OlderGift extends Omit<GiftRecord, 'DonationId' | 'HideAmount'> {
  isAmountHidden: boolean;
  /** The answer to the insert of the line that becomes the gift. */
  line: InsertReply;
  /** Checked with the service first; left out when the sender's number is known to be theirs. */
  activationCode?: string;
}

const checkSender = async ({ api }: Run, { activationCode, DonorMobileNumber, DonorCountryCode }: OlderGift) =>
  activationCode === undefined
    ? { Succeed: true, Message: undefined }
    : (await api.VerificationGifCode(DonorMobileNumber, activationCode, DonorCountryCode))?.data;

interface Outcome {
  IsSuccess: boolean;
  Message?: string;
  StatusID?: number;
}

async function send(run: Run, gift: OlderGift): Promise<Outcome | undefined> {
  const checked = await checkSender(run, gift);
  if (!checked?.Succeed) return { IsSuccess: false, Message: checked?.Message };
  const { isAmountHidden, line, activationCode: _code, ...fields } = gift;
  return run.api.CreateNewGift({ ...fields, DonationId: idsOf(line), HideAmount: isAmountHidden ? 1 : 0 });
}

/** Makes a gift of a line that is in the basket, then pays for it. */
export const createNewGift = act(async (run, gift: OlderGift): Promise<void> => {
  run.dispatch(giftSetter('createNewGiftLoading', true));
  const reply = await send(run, gift);
  run.dispatch(giftSetter('createNewGiftLoading', false));
  if (reply?.IsSuccess)
    run.navigation.navigate('ChoosePayementMethod', { amount: costOf(gift.line, 0), ids: idsOf(gift.line) });
  else showRefusal(run, reply?.Message);
  if (reply?.StatusID === -1) run.navigation.reset('MainPage');
});
