import { fetchFastDonationCompaignDetails, showPackages } from '../../domain/catalogue/campaigns';
import { CustomFastDonationCampaign } from '../../domain/giving/ways/packages';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import type { Loaded } from '../../hooks/useLoaded';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import type { CampaignFastDonation, FastDonationPackageItem } from '../../services/records/catalogue';

/**
 * A campaign's packages, and what the donor has selected from them. The store keeps the selection: it is the same on all
 * pages, and it is what is given. Without a record it is the campaign that was asked for last.
 */
export function usePackages(record?: CampaignFastDonation) {
  const dispatch = useAppDispatch();
  const store = useAppSelector(state => state.fastDonationCompaignDetails);
  const campaign = record ?? store.compaignDetails;
  useScreenFocus(() => {
    if (record) dispatch(showPackages(record));
  });
  const answer = campaign
    ? { state: 'there' as const, data: campaign }
    : { state: store.pageLoading ? ('waiting' as const) : ('failed' as const) };
  const page: Loaded<CampaignFastDonation> = {
    ...answer,
    isRefreshing: false,
    again: () => void (store.CampaignId && dispatch(fetchFastDonationCompaignDetails(store.CampaignId))),
  };
  return {
    page,
    selection: store.compaignDetails === campaign ? store.customFastDonationItem : [],
    select: (selection: FastDonationPackageItem[]) => void dispatch(CustomFastDonationCampaign(selection)),
  };
}
