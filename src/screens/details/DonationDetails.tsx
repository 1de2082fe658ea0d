import type { Id } from '../../services/records/replies';
import { CausePage } from './CausePage';
import type { ListingItem } from './cause';

interface DonationDetailsProps {
  item: ListingItem;
  CampaignId?: Id;
  isCreateMirelCampaign?: boolean;
}

/** One cause in full. */
export default function DonationDetails({ item, CampaignId, isCreateMirelCampaign }: DonationDetailsProps) {
  return <CausePage item={item} campaignId={CampaignId} isCreateMirelCampaign={isCreateMirelCampaign} />;
}
