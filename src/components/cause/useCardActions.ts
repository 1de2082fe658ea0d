import { useEffectEvent, useMemo } from 'react';
import { donationTypes, returnDonationNameType } from '../../domain/common/kinds';
import { canPayByInstalments } from '../../domain/giving/instalments';
import { useNavigation } from '../../hooks/useNavigation';
import { analytics } from '../../platform/analytics';
import { marketing } from '../../platform/marketing';
import { sessionRecording } from '../../platform/sessionRecording';
import type { DonationItem } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import { buttonTitle, kindOf, viewedProductId } from './card';

export interface CardPurpose {
  /** The donor picks a project for a new campaign in somebody's honour. */
  isCreateMirelCampaign?: boolean;
  /** Lets the donor choose between the whole sum of a private project and instalments. */
  onChoosePayment?: (item: DonationItem) => void;
  /** The causes are listed as a campaign's: what is given through it counts for that campaign. */
  campaign?: { id: Id; motivatorId?: number };
}

export interface CardActions {
  open(item: DonationItem): void;
  /** The form of the card is told in reports. */
  give(item: DonationItem, form: 'cards' | 'list'): void;
}

function reportView(item: DonationItem) {
  const id = viewedProductId(item);
  sessionRecording.logEvent('Card Details');
  marketing.visitProduct({ id, name: item.TagAccountNameLevel1, taxonomy: [], image: '', price: 0 });
  analytics.logEvent('view_item', { items: [{ item_id: id }] });
}

/** What a card does when it is pressed. The actions stay the same, so that cards needn't be drawn again. */
export function useCardActions({ isCreateMirelCampaign = false, onChoosePayment, campaign }: CardPurpose): CardActions {
  const { navigate } = useNavigation();
  const ofCampaign = (item: DonationItem) => (campaign ? { ...item, MotivatorID: campaign.motivatorId } : item);

  const open = useEffectEvent((item: DonationItem) => {
    reportView(item);
    navigate('DonationDetails', { item: ofCampaign(item), isCreateMirelCampaign, CampaignId: campaign?.id });
  });

  const give = useEffectEvent((row: DonationItem, form: 'cards' | 'list') => {
    const item = ofCampaign(row);
    if (isCreateMirelCampaign) return navigate('CreateMirel', { fromDonateNow: item });

    const kind = kindOf(item);
    sessionRecording.logEvent('Direct donation card BTN', {
      donationType: returnDonationNameType(kind),
      ButtonName: buttonTitle(item),
      CardType: form,
    });
    if (onChoosePayment && kind === donationTypes.privateProject && canPayByInstalments(item.DefaultAmount)) {
      return onChoosePayment(item);
    }
    navigate('AddToBasket', { DonationType: kind, item, MotivatorID: item.MotivatorID });
  });

  return useMemo(() => ({ open: item => open(item), give: (item, form) => give(item, form) }), []);
}
