import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { DonationItem, ProjectItem } from '../../services/records/catalogue';
import type { MirelCampaignDetails } from '../../services/records/mirel';
import type { Id } from '../../services/records/replies';
import type { DonationTable } from '../giving/donation';
import type { MarketingSource } from '../giving/insertReports';
import { addMirelContributionToBasket, addMirelCreateCampaignToBasket } from '../giving/inserts';

/** A campaign that the donor has just made, as its form hands it on. */
export interface NewCampaign {
  /** The campaign's number. */
  Data: Id;
  TemplateId: Id;
  CountryId: Id;
  AccountTypeId: Id;
  InNameOf: string;
  ProjectName?: string;
  /** Address of its picture, or of the project's. */
  file?: string;
  /** The project that it is for, and the card that the donor came from. */
  item?: ProjectItem & MarketingSource;
  listingItem?: Partial<DonationItem>;
}

type Amount = { amount: number };

const anyAmount = { choices: { amount: 0 }, price: ({ amount }: Amount) => amount };

/** The donation that a new campaign begins with. */
export const firstDonation = ({
  Data,
  TemplateId,
  CountryId,
  AccountTypeId,
  InNameOf,
  item,
  listingItem,
}: NewCampaign): DonationTable<Amount> => ({
  ...anyAmount,
  give: ({ amount }, press) =>
    addMirelCreateCampaignToBasket(
      { ProjectId: Data, TemplateId, AccountTypeId, CountryId, InNameOf, Amount: amount, MirelId: Data },
      { item, listingItem, ...press },
    ),
});

/** A campaign begins with its first donation, whenever that is paid. */
export const hasBegun = ({ Paid = 0 }: MirelCampaignDetails): boolean => Paid > 0;

/** A donation to one of the donor's campaigns, which may have to begin with it. */
export const contribution = (campaign: MirelCampaignDetails): DonationTable<Amount> => {
  const { ProjectId, TemplateId, AccountTypeId3, CountryId, InNameOf, ProjectName, ProjectDefaultImageURL } = campaign;
  const item = {
    ItemId: ProjectId,
    PaidThroughId: projectTypesPaidThroughID.contributionProject,
    AccountName: ProjectName,
    Image: ProjectDefaultImageURL,
  };
  return {
    ...anyAmount,
    give({ amount }, press) {
      const donation = { ProjectId, TemplateId, AccountTypeId: AccountTypeId3, CountryId, InNameOf, Amount: amount };
      return hasBegun(campaign)
        ? addMirelContributionToBasket(donation, { item, ...press })
        : addMirelCreateCampaignToBasket({ ...donation, MirelId: ProjectId }, { item, ...press });
    },
  };
};
