import type { GiftDetailsRecord, GiftRecord } from '../../services/records/gifts';
import type { Id } from '../../services/records/replies';
import { act, type Run } from '../../store/run';
import type { AppAction } from '../../store/store';
import { showRefusal } from '../common/toasts';
import { giftSetter } from '../giving/gifts';
import { costOf, type InsertReply, joinedIdsOf } from '../giving/giving';
import { checkNewAdsPopPup } from '../session/home';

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
  return run.api.CreateNewGift({ ...fields, DonationId: joinedIdsOf(line), HideAmount: isAmountHidden ? 1 : 0 });
}

/** Makes a gift of a line that is in the basket, then pays for it. */
export const createNewGift = act(async (run, gift: OlderGift): Promise<void> => {
  run.dispatch(giftSetter('createNewGiftLoading', true));
  const reply = await send(run, gift);
  run.dispatch(giftSetter('createNewGiftLoading', false));
  if (reply?.IsSuccess)
    run.navigation.navigate('ChoosePayementMethod', { amount: costOf(gift.line, 0), ids: joinedIdsOf(gift.line) });
  else showRefusal(run, reply?.Message);
  if (reply?.StatusID === -1) run.navigation.reset('MainPage');
});

export const submitMobileGiftVerification = act(
  async (run, sentNumber: string, mobile: string, countryCode: string): Promise<void> => {
    const reply = await run.api.SendMobileVerification(sentNumber);
    if (reply?.Success) run.navigation.navigate('OtpAuth', { mobile, countryCode });
    else if (reply) showRefusal(run, reply.Message);
  },
);

/** Looks for a gift that the donor has received; the advert waits for a start without a new one. */
export const checkNewGift = act(async ({ api, dispatch, storage }): Promise<void> => {
  const newGift = (await api.CheckNewGift())?.data;
  if (!newGift?.IsSuccess) return;
  const giftId = String(newGift.Data);
  if ((await storage.get('giftId')) === giftId) void dispatch(checkNewAdsPopPup());
  else await storage.setMany({ giftId, repeatGift: '1' });
  dispatch({ type: 'FETCH_NEW_GIFT', newGift });
});

/** A thank-you from the receiver of a gift to its sender. */
export const fillGiftResender = (giftDetails: GiftDetailsRecord): AppAction => ({
  type: 'FILL_GIFT_RESENDER',
  giftDetails,
});
/** A further gift to the receiver of an earlier one. */
export const fillGiftResenderAgain = (giftDetails: GiftDetailsRecord): AppAction => ({
  type: 'FILL_GIFT_RESENDER_AGAIN',
  giftDetails,
});

/** Hands over the gifts that were sent to a number before its owner had an account. */
export const UpdateUnknownGifts = act(({ api }, donorId: Id, callingCode: Id, mobile: Id) =>
  api.UpdateUnknownGifts(donorId, callingCode, mobile),
);
