import type { Device } from '../platform/device';
import type { GeneralData } from '../services/records/startUp';
import type { RootState } from './rootReducer';
import type { GiftForm } from './slices/gift';

const noSettings: GeneralData = {};

/** The app-wide settings; an empty record until the service has sent them. */
export const generalData = ({ globalData }: RootState): GeneralData => globalData.generalData ?? noSettings;

/** The charity's own shortcuts; nothing while they may still come. */
export const shortcutsOf = ({ globalData: { suggestedLinks, isKnown } }: RootState) =>
  suggestedLinks.length > 0 || isKnown ? suggestedLinks : undefined;

/** Whether Apple's reviewers are looking at this very version: they see neither wallets nor accounts of others. */
export function isInReview(state: RootState, { os, version }: Pick<Device, 'os' | 'version'>): boolean {
  const { AppleReviewHV, AppleReviewVersionHV } = generalData(state);
  return os === 'ios' && Boolean(AppleReviewHV) && AppleReviewVersionHV === version;
}

/** The donor whose app it is until it starts anew. The text "0", too, stands for a guest. */
export const donorIdOf = ({ auth }: RootState) => (Number(auth.donorId) === 0 ? null : auth.donorId);

/** The app is nobody's yet. */
export const isGuest = (state: RootState) => donorIdOf(state) === null;

/** The service knows the donor no more: what is open waits for them, and for nobody else. */
export const hasSessionEnded = (state: RootState) => !isGuest(state) && state.auth.hasEnded;

export const isSignedIn = (state: RootState) => !isGuest(state) && !state.auth.hasEnded;

/** Who a basket request is for: the donor, or else the guest. */
export function basketOwner(state: RootState) {
  const { auth } = state;
  const donorId = donorIdOf(state);
  return donorId !== null
    ? { isGuest: 0 as const, DonorId: donorId, TempDonorId: 0 }
    : { isGuest: 1 as const, DonorId: 0, TempDonorId: auth.tempDonorId || 0 };
}

/** The gift that the donor has filled in for this donation. What was filled in first waits for the page that opens with it. */
export const preparedGift = ({ gift }: RootState, donation = ''): GiftForm | undefined => gift.giftDetails[donation];
