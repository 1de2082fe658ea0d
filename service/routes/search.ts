/*
 * Answers searches over the items in the state. One handler gives an overview, with a few cards
 * for each kind of cause, and another pages through the cards of one kind with the full set of
 * filters. Both turn request parameters into a search for find and shape the hits with the same
 * card function. Two shorter routes list sponsorship categories and people to sponsor.
 */
import type { IconName } from '../../src/assets/icons.ts';
import type { Ask, Routes } from '../ask.ts';
import { fields, sponsoredKinds } from '../data/causes.ts';
import { countryOf, UNRESTRICTED } from '../data/countries.ts';
import { PAID_THROUGH } from '../data/items.ts';
import { type Both, say } from '../language.ts';
import { itemCard } from '../records/items.ts';
import { find, type Search } from '../state/catalogue.ts';
import { gender } from './filters.ts';

const ALL: Both = ['الكل', 'All'];

/** The kinds of causes, as the search numbers them. */
const TABS: { id: number; name: Both; icon: IconName; color: string; paidThroughIds: number[] }[] = [
  { id: 2, name: ['المشاريع', 'Projects'], icon: 'building', color: '#074C83', paidThroughIds: [PAID_THROUGH.project] },
  {
    id: 1,
    name: ['الكفالات', 'Sponsorships'],
    icon: 'child',
    color: '#B10C5F',
    paidThroughIds: [PAID_THROUGH.sponsorship],
  },
  {
    id: 7,
    name: ['الحالات الإنسانية', 'Urgent cases'],
    icon: 'heart',
    color: '#38A4C3',
    paidThroughIds: [PAID_THROUGH.case],
  },
  {
    id: 4,
    name: ['التبرعات العامة', 'General donations'],
    icon: 'giveHand',
    color: '#43C0B9',
    paidThroughIds: [PAID_THROUGH.fund, PAID_THROUGH.seasonal],
  },
];

/**
 * A missing text becomes an empty one, so both search handlers can pass it on without checking.
 */
const searchText = (ask: Ask) => ask.given('txtSearch') ?? '';

/**
 * Repeats the category names under TypeNameAr and TypeNameEn, so the cards carry them under both
 * pairs of names.
 */
const card = (ask: Ask, item: Parameters<typeof itemCard>[0]) => {
  const record = itemCard(item, ask.language('langId'));
  return { ...record, TypeNameAr: record.CategoryNameAr, TypeNameEn: record.CategoryNameEn };
};

function tabs(ask: Ask) {
  const language = ask.language('langId');
  const search = { text: searchText(ask), countryId: ask.number('CountryId') };
  // The same text and country are searched once for each tab, and the tab's own numbers narrow the
  // kind. Tabs without hits are dropped below, and each of the others shows its first six. Only
  // projects, tab 2, get subcategories, led by 'All' with number 0.
  const found = TABS.map(tab => ({
    tab,
    items: find(ask.state.items, { ...search, paidThroughIds: tab.paidThroughIds }),
  }));
  // Taken from all hits, before the cut to six, so a country is offered even if none of its items
  // is among the cards shown. The set removes repeats and keeps the order of first appearance.
  const countries = [...new Set(found.flatMap(({ items }) => items.map(({ countryId }) => countryId)))];
  return {
    Data: found
      .filter(({ items }) => items.length > 0)
      .map(({ tab, items }) => ({
        MainCategoryId: tab.id,
        CategoryName: say(tab.name, language),
        IconPath: `@/pictures/line-${tab.icon}.svg`,
        BackgroundColor: tab.color,
        SubCategoriesDonationItems: (tab.id === 2 ? [{ id: 0, name: ALL }, ...Object.values(fields)] : []).map(
          ({ id, name }) => ({
            SubCategoryTypeId: id,
            SubCategoryName: say(name, language),
          }),
        ),
        donationsResult: items.slice(0, 6).map(item => card(ask, item)),
      })),
    Countries: countries.map(id => ({ Id: id, Name: say(countryOf(id).name, language) })),
  };
}

function cards(ask: Ask) {
  // A number that matches no tab leaves paidThroughIds undefined instead of causing an error.
  const tab = TABS.find(({ id }) => id === ask.number('MainCategoryId'));
  // IsMirel is passed as true or undefined, not as false. The difference matters: the urgent
  // projects of the start page do pass false, so that is a value of its own.
  const search: Search = {
    text: searchText(ask),
    kind: { DonationTypeId: ask.number('SubCategoryTypeId') },
    paidThroughIds: tab?.paidThroughIds,
    countryId: ask.number('CountryId'),
    almostDone: ask.flag('mostwaiting'),
    month: ask.number('month'),
    gender: gender(ask),
    mirel: ask.flag('IsMirel') || undefined,
    zakat: ask.flag('EnableZakaa'),
    sort: ask.number('sortOrder'),
  };
  const size = ask.number('pageSize');
  // Pages count from 0 here, unlike the reports in the profile: index 2 with 20 cards starts at
  // 40.
  const from = ask.number('pageIndex') * size;
  return find(ask.state.items, search)
    .slice(from, from + size)
    .map(item => card(ask, item));
}

/**
 * In the search for people without a sponsor, the number for an unrestricted country is turned
 * into 0, gender 2 becomes 'm' and 3 'f', and any other number leaves the gender open. The
 * category is filtered afterwards, on the hits; 0 keeps them all.
 */
export const searchRoutes: Routes = {
  'GET api/generalsearch/GeneralDonationSearchTabs': tabs,
  'GET api/generalsearch/GetSearchCardsNew': cards,
  'GET api/Search/GetSponsorshipCategory': ask =>
    sponsoredKinds.map(({ categoryId, name }) => ({
      CategoryId: categoryId,
      CategoryName: say(name, ask.language('LanguageId')),
    })),
  'GET api/Search/SerachNonSponosored': ask =>
    find(ask.state.items, {
      paidThroughIds: [PAID_THROUGH.sponsorship],
      countryId: ask.number('CountryId') === UNRESTRICTED ? 0 : ask.number('CountryId'),
      gender: ({ 2: 'm', 3: 'f' } as Record<number, string>)[ask.number('Gender')],
    })
      .filter(
        ({ sponsored }) =>
          !ask.number('SponoshipsCategoryId') || sponsored?.categoryId === ask.number('SponoshipsCategoryId'),
      )
      .map(item => itemCard(item, ask.language('LanguageId'))),
  'GET api/Search/GetDonorDonationPriceList': () => [100, 500, 1000, 5000].map(price => ({ Title: `${price}` })),
};
