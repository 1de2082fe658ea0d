import type { GeneralData } from '../services/records/startUp';
import type { RootState } from './rootReducer';
import type { GiftForm } from './slices/gift';

const noSettings: GeneralData = {};

/** The app-wide settings; an empty record until the service has sent them. */
export const generalData = ({ globalData }: RootState): GeneralData => globalData.generalData ?? noSettings;

export const isSignedIn = ({ auth }: RootState) => Boolean(auth.donorId);

/** Who a basket request is for: the donor, or else the guest. */
export function basketOwner({ auth }: RootState) {
  return auth.donorId
    ? { isGuest: 0 as const, DonorId: auth.donorId, TempDonorId: 0 }
    : { isGuest: 1 as const, DonorId: 0, TempDonorId: auth.tempDonorId || 0 };
}

/** The gift that the donor has filled in. The same field also holds the service's record of an earlier gift. */
export function preparedGift({ gift }: RootState): GiftForm | null {
  const details = gift.giftDetails;
  return details && 'hideAmountValue' in details ? details : null;
}
