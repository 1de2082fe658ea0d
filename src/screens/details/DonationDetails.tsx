import type { Id } from '../../services/records/replies';
import { CausePage } from './CausePage';
import { type ListingItem, requestFor } from './cause';

interface DonationDetailsProps {
  item: ListingItem;
  CampaignId?: Id | null;
  isCreateMirelCampaign?: boolean;
}

/** One cause in full. The open page may be given another one: that is a page of its own. */
export default function DonationDetails({ item, CampaignId, isCreateMirelCampaign }: DonationDetailsProps) {
  return (
    <CausePage
      key={requestFor(item, CampaignId).join()}
      item={item}
      campaignId={CampaignId}
      isCreateMirelCampaign={isCreateMirelCampaign}
    />
  );
}
