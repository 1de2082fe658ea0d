/*
 * Turns a campaign into one flat record, with addresses for its banner, icon, flags, photos and
 * share links. A campaign keeps target and collected in one measure, money or units, and the
 * record states both by way of unitPrice. The language asked for decides Title and ShareLink.
 */
import { type Campaign, campaigns } from '../data/campaigns.ts';
import { countryOf } from '../data/countries.ts';
import { PAID_THROUGH, photoAddress } from '../data/items.ts';
import { type Language, say } from '../language.ts';

const flag = (id: number) => `@/exportpath/CountryImages/${id}.png`;

/**
 * With progress 2, target and collected are amounts of money; with any other value they count
 * units.
 */
const isMoney = ({ progress }: Campaign) => progress === 2;

export const campaignRecord = (campaign: Campaign, language: Language) => {
  const { id, unitPrice, target, collected } = campaign;
  // A money target of 1000 at a unit price of 300 becomes 3 units, rounded from 3.33. A price of 0
  // would give no finite number.
  const units = isMoney(campaign) ? Math.round(target / unitPrice) : target;
  const link = (of: Language) => `@/${of}/qa/campaign?campaignid=${id}`;
  // $id counts from 1 and is found by identity, so a copy of a campaign would get 0. The gallery
  // starts the countries over when photos outnumber them: with two countries, the third photo
  // takes the first one again.
  return {
    $id: String(campaigns.indexOf(campaign) + 1),
    CampaignId: id,
    Title: say(campaign.name, language),
    ArName: campaign.name[0],
    EnName: campaign.name[1],
    SloganAr: campaign.slogan[0],
    SloganEn: campaign.slogan[1],
    Campaignlicense: id ? `QA-${2100 + id}` : '',
    LinkUrl: campaign.link ?? '',
    isNew: campaign.isNew ?? false,
    EnableTheme: campaign.theme ?? false,
    ImageBannerUrlAr: `@/pictures/plain-${campaign.banner}-ar.png`,
    ImageBannerUrlEn: `@/pictures/plain-${campaign.banner}-en.png`,
    ImageBackgroundUrlAr: `@/pictures/plain-${campaign.banner}-ar.png`,
    MarketingProgressBarTypeID: campaign.progress,
    MarketingCardUnitsModel: [
      { UnitNameAr: campaign.unit[0], UnitNameEn: campaign.unit[1], IconPath: `@/pictures/icon-${campaign.scene}.svg` },
    ],
    Collected_Count: isMoney(campaign) ? Math.round(collected / unitPrice) : collected,
    CampaignTargetTotalCount: units,
    Collected_Amount: isMoney(campaign) ? collected : collected * unitPrice,
    CampaignTargetTotalAmount: isMoney(campaign) ? target : target * unitPrice,
    Donors_Count: campaign.donors,
    CampaignBeneficiariesTotal: campaign.people,
    RemainingDays: campaign.days,
    DescriptionAr: campaign.about[0],
    DescriptionEn: campaign.about[1],
    CampaignCountries: campaign.countries.map(country => ({
      CountryId: country,
      ArName: countryOf(country).name[0],
      EnName: countryOf(country).name[1],
      ImageUrl: flag(country),
    })),
    Gallery: campaign.photos.map((scene, at) => ({
      ImageFullUrl: photoAddress({
        scene,
        countryId: campaign.countries[at % campaign.countries.length],
        picture: id + at,
      }),
    })),
    ShareLink: link(language),
    ShareLinkAr: link('ar'),
    ShareLinkEn: link('en'),
    ImageAR: `@/pictures/plain-${campaign.banner}-ar.png`,
    ImageEN: `@/pictures/plain-${campaign.banner}-en.png`,
    DefaultAccountTypeId: 1201,
    PaidThroughId: PAID_THROUGH.fund,
  };
};
