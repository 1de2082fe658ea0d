import { type DonationTable, oneLine } from '../../domain/giving/donation';
import { basketLine } from '../../domain/giving/giving';
import { addOnReports } from '../../domain/giving/ways/causeDonation';
import { isRTL } from '../../platform/layoutDirection';
import type { ConvoyBasis, ConvoyStatistics } from '../../services/records/catalogue';

/** A convoy, or the campaign that it belongs to, with the package of add-ons that goes along. */
export type GivenConvoy = ConvoyBasis & { AddOnId?: number };

/** The names of the countries that a convoy drives to. */
export const placesOf = ({ Countries }: ConvoyStatistics): string =>
  (Countries ?? []).map(({ CountryName }) => CountryName).join(isRTL ? '، ' : ', ');

/** Only the service tells what a convoy's donation pays for: without it there is nothing to give to. */
export const takesDonations = ({ DefaultPaidForId, DefaultPaidThroughId }: GivenConvoy): boolean =>
  Boolean(DefaultPaidForId && DefaultPaidThroughId);

/** Any sum, for a convoy or for the whole campaign. */
export const convoyDonation = (convoy: GivenConvoy): DonationTable<{ amount: number }> => ({
  choices: { amount: 0 },
  addOns: {
    packageId: Number(convoy.AddOnId) > 0 ? convoy.AddOnId : undefined,
    reports: addOnReports({
      record: {},
      product: { CampaignId: convoy.CampaignId, CampaignName: convoy.Name, Image: convoy.ImageLink },
    }),
  },
  ...oneLine(({ amount }) =>
    basketLine({
      ItemId: convoy.DefaultPaidForId ?? 0,
      PaidThroughId: convoy.DefaultPaidThroughId ?? 0,
      CountryId: convoy.DefaultCountryId,
      Amount: amount,
      AccountTypeId: convoy.DefaultPaidForId,
      CampaignId: convoy.CampaignId,
      MotivatorID: convoy.MotivatorId,
      AmountRemaining: undefined,
      seasonal: false,
    }),
  ),
});
