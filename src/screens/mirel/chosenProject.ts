import type { NewCampaign } from '../../domain/mirel/donations';
import type { DonationItem } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';

/** Where the donor has chosen the project of a new campaign. */
export interface ChosenProject extends Pick<NewCampaign, 'item' | 'listingItem'> {
  /** The card of a list, chosen without a look at its page: it counts more than the rest. */
  fromDonateNow?: Pick<DonationItem, 'ItemId' | 'AccountTypeId' | 'CountryId' | 'Image'>;
}

/** What the service builds a campaign on; it knows the project of a card by its number alone. */
export function projectOf({ item, fromDonateNow }: ChosenProject): Record<ProjectField, Id> {
  const {
    TemplateId,
    AccountTypeId = 0,
    CountryId = 0,
  } = fromDonateNow ? { ...fromDonateNow, TemplateId: fromDonateNow.ItemId } : { ...item };
  return { TemplateId: TemplateId ?? 0, AccountTypeId, CountryId };
}

type ProjectField = 'TemplateId' | 'AccountTypeId' | 'CountryId';
