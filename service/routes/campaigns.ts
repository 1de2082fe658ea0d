import { type Ask, Refusal, type Routes } from '../ask.ts';
import { type Campaign, campaigns, convoyCampaign, convoys, packages } from '../data/campaigns.ts';
import { type FieldName, fields, funds, sponsoredKinds } from '../data/causes.ts';
import { countryOf } from '../data/countries.ts';
import { PAID_THROUGH, pictureAddress, remaining } from '../data/items.ts';
import { type Both, type Language, say } from '../language.ts';
import { itemCard } from '../records/items.ts';
import { sum } from '../state/baskets.ts';
import { find, type Search } from '../state/catalogue.ts';
import { gender } from './filters.ts';

const namedCountry = (id: number, language: Language) => ({
  CountryId: id,
  CountryName: say(countryOf(id).name, language),
});

function campaignOf(id: number): Campaign {
  const campaign = campaigns.find(entry => entry.id === id);
  if (!campaign) throw new Refusal(404, 'No such campaign');
  return campaign;
}

/** Countries in which a campaign or a convoy works. */
const countriesOf = (id: number) =>
  campaigns.find(entry => entry.id === id)?.countries ??
  convoys.find(entry => entry.id === id)?.countries ??
  convoyCampaign.countries;

/** What a campaign, or the convoys, work at. */
const fieldsOf = (id: number) => (campaigns.find(entry => entry.id === id) ?? convoyCampaign).fields;

/** Kinds of causes, as campaigns number them. */
const TABS = [
  { type: 2, name: ['مشاريع', 'Projects'], icon: 'building', color: '#074C83', paidThroughId: PAID_THROUGH.project },
  { type: 4, name: ['تبرعات', 'Donations'], icon: 'giveHand', color: '#43C0B9', paidThroughId: PAID_THROUGH.fund },
  {
    type: 3,
    name: ['كفالات', 'Sponsorships'],
    icon: 'child',
    color: '#B10C5F',
    paidThroughId: PAID_THROUGH.sponsorship,
  },
] as const;

interface Part {
  id: number;
  name: Both;
}

const ALL: Part = { id: 0, name: ['الكل', 'All'] };

/** What a tab is divided into: the fields of a campaign's work, or the people who wait. */
function partsOf(type: number, works: readonly FieldName[]): Part[] {
  const parts: Record<number, Part[]> = {
    2: works.map(field => fields[field]),
    3: sponsoredKinds.map(({ categoryId: id, name }) => ({ id, name })),
  };
  const own = parts[type] ?? [];
  return own.length > 1 ? [ALL, ...own] : [ALL];
}

function categories(ask: Ask) {
  const language = ask.language('languageId');
  const works = fieldsOf(ask.number('CampaignId'));
  return TABS.map(({ type, name, icon, color }) => ({
    CategoryTypeId: type,
    CategoryName: say(name, language),
    IconPath: `@/pictures/line-${icon}.svg`,
    BackgroundColor: color,
    SubCategoriesDonationItems: partsOf(type, works).map(part => ({
      SubCategoryTypeId: part.id,
      SubCategoryName: say(part.name, language),
    })),
  }));
}

/** What donors give any number of, in each country where the campaign works. */
const piecesOf = ({ id, countries, pieces }: Campaign) =>
  countries.flatMap((countryId, place) =>
    (pieces?.of ?? []).map(({ name, price }, index) => ({
      ItemId: id * 100 + place * 10 + index,
      PaidThroughId: PAID_THROUGH.fund,
      AccountTypeId: pieces?.accountId,
      CampaignId: id,
      CountryId: countryId,
      ContryNameAr: countryOf(countryId).name[0],
      ContryNameEn: countryOf(countryId).name[1],
      TitleAr: name[0],
      TitleEn: name[1],
      DefaultAmount: price,
      DefaultPrice: price,
    })),
  );

const PIECES = 1;

function causes(ask: Ask) {
  const id = ask.number('CampaignId');
  if (ask.number('TypeId') === PIECES) return campaigns.filter(campaign => campaign.id === id).flatMap(piecesOf);
  const works = fieldsOf(id);
  const tab = TABS.find(({ type }) => type === ask.number('TypeId')) ?? TABS[0];
  const search: Search = {
    kind: { DonationTypeId: ask.number('DonationTypeId') },
    paidThroughIds: [tab.paidThroughId],
    // General donations help wherever they are needed.
    countryId: tab.paidThroughId === PAID_THROUGH.fund ? 0 : ask.number('CountryId'),
    almostDone: ask.flag('mostwaiting'),
    month: ask.number('month'),
    gender: gender(ask),
    mirel: ask.flag('IsMirel'),
    zakat: ask.flag('EnableZakaa'),
    sort: ask.number('sortOrder'),
  };
  const countries = countriesOf(id);
  return find(ask.state.items, search)
    .filter(({ isPrivate, field }) => !isPrivate && (!field || works.includes(field)))
    .filter(({ countryId }) => tab.type === 4 || countries.includes(countryId))
    .slice(0, 60)
    .map(item => ({ ...itemCard(item, ask.language('LanguageId')), CampaignId: id }));
}

/** What a campaign's quick donation pays for, and in which parts. */
function quickDonation(ask: Ask) {
  const language = ask.language('LangId');
  const campaign = campaignOf(ask.number('CampaignId'));
  const works = campaign.countries;
  return {
    Title: say(campaign.name, language),
    ImgUrl: `@/pictures/${campaign.scene}-${campaign.id}.png`,
    FastDonationPackages: packages.map(({ name, parts }, place) => ({
      Title: say(name, language),
      TotalAmount: parts.reduce((total, { price }) => total + price, 0),
      DonationItems: parts.map(({ accountId, price, percentage }, index) => {
        const fund = funds.find(entry => entry.accountId === accountId);
        const country = countryOf(works[index % works.length] ?? 0);
        return {
          $id: String(place * 10 + index + 1),
          PaidForId: accountId,
          PaidThroughId: PAID_THROUGH.fund,
          AccountTypeId: accountId,
          AccountName: fund ? say(fund.title, language) : '',
          ItemDiscription: fund ? say(fund.about, language) : '',
          CampaignId: campaign.id,
          CampaignName: campaign.name[1],
          CountryId: country.id,
          ContryId: country.id,
          CountryName: say(country.name, language),
          CountryNameEn: country.name[1],
          CategoryName: 'Campaigns',
          Level1: 'Campaigns',
          UnitPrice: price,
          Percentage: percentage,
          Image: fund ? pictureAddress({ scene: fund.scene, picture: accountId }) : '',
        };
      }),
    })),
  };
}

/** What donors have paid for a campaign or a convoy since the service began. */
function paidFor({ state }: Ask, id: number) {
  const lines = state.payments.report().receipts.flatMap(receipt => receipt.lines);
  const own = lines.filter(({ campaignId }) => campaignId === id);
  return { collected: sum(own), donors: own.length };
}

function convoyPage(ask: Ask) {
  const language = ask.language('languageId');
  const { id, name, countries, accountId } = convoyCampaign;
  const account = { DefaultPaidForId: accountId, DefaultPaidThroughId: PAID_THROUGH.fund, MotivatorId: 0 };
  const now = convoys.map(convoy => {
    const more = paidFor(ask, convoy.id);
    const collected = convoy.collected + more.collected;
    const completed = collected >= convoy.target ? 1 : 0;
    return { ...convoy, collected, completed, donors: convoy.donors + more.donors };
  });
  const forAll = paidFor(ask, id);
  const total = (count: (convoy: (typeof now)[number]) => number) =>
    now.reduce((all, convoy) => all + count(convoy), 0);
  const completed = total(convoy => convoy.completed);
  return {
    ...account,
    CampaignId: id,
    Name: say(name, language),
    ImageLink: '@/pictures/truck-811.png',
    DefaultCountryId: countries[0],
    CampaignLicense: 'QA-2911',
    TargetConvoys: now.length,
    WaitingConvoys: now.length - completed,
    CompletedConvoys: completed,
    Collected: forAll.collected + total(({ collected }) => collected),
    TargetAmount: total(({ target }) => target),
    DonorsCount: forAll.donors + total(({ donors }) => donors),
    Countries: countries.map(country => namedCountry(country, language)),
    ConvoyCollectionStatisticsList: now.map(convoy => ({
      ...account,
      CampaignId: convoy.id,
      Name: say(convoy.name, language),
      ImageLink: `@/pictures/truck-${convoy.id}.png`,
      DefaultCountryId: convoy.countries[0],
      Countries: convoy.countries.map(country => namedCountry(country, language)),
      TotalCompleted: convoy.completed,
      CurrentAmount: convoy.collected,
      TotalCampaignUnitAmount: convoy.target,
      DonorsCount: convoy.donors,
    })),
  };
}

/** The fund that a printed code or a tile points to. */
function scannedFund(ask: Ask) {
  const item = ask.state.item(ask.number('scanid'), PAID_THROUGH.fund);
  if (!item) throw new Refusal(404, 'No such code');
  const language = ask.language('LangId');
  const card = itemCard(item, language);
  const country = countryOf(item.countryId).name;
  return {
    ...card,
    Title: say(item.title, language),
    LinkImage: [card.Image],
    CountryName: say(country, language),
    EnableZakat: item.zakat,
    Description: say(item.about, language),
    Count: item.target,
    RemainingAmount: remaining(item),
    TotalDonorsCount: item.donors,
    TotalBeneficiaries: item.donors * 4,
    MotivatorId: 0,
  };
}

export const campaignRoutes: Routes = {
  'GET api/GeneralSearch/GetMainDonationCountryItems': ask =>
    countriesOf(ask.number('campaignId')).map(id => ({
      CountryID: id,
      CountryName: say(countryOf(id).name, ask.language('langId')),
    })),
  'GET api/Donations/GetCampaignCausesCategories': categories,
  'GET api/Donations/GetCampaignCausesList': causes,
  'GET api/Donation/GetCampaignAccountsDetails': ask => {
    const language = ask.language('Lang');
    const campaign = campaignOf(ask.number('CampaignId'));
    return campaign.countries.map(id => ({
      AppearAs: `${say(countryOf(id).name, language)} - ${campaign.unitPrice} ${say(['ر.ق', 'QR'], language)}`,
      Amount: campaign.unitPrice,
      AccountTypeId: 1208,
      CountryId: id,
    }));
  },
  'GET api/MobileDevice/CampaignFastDonation': quickDonation,
  'GET api/Programs/GetConvoys': convoyPage,
  'GET api/Donation/QRScanLogin': scannedFund,
};
