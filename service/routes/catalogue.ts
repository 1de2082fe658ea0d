/*
 * Answers requests for things to give to: lists and their count, single donations, category tiles,
 * areas on the map and add-ons. For lists, query parameters are first gathered into a Search,
 * which find applies to the items in the state; the matches then become response records. The
 * paged list and the total count build their search with the same function, so the count covers
 * exactly what the pages are cut from. Looking up a single donation or tile throws a 404 Refusal
 * when nothing is found, while an unknown parent section gives an empty list.
 */
import { type Ask, Refusal, type Routes } from '../ask.ts';
import { addOns } from '../data/addOns.ts';
import { areas, casesIn } from '../data/areas.ts';
import { countryOf } from '../data/countries.ts';
import { subSections, tileById } from '../data/home.ts';
import { kinds } from '../data/tiles.ts';
import { languageOf, say } from '../language.ts';
import { caseOnMap, itemCard, itemDetails } from '../records/items.ts';
import { sectionRecords, tileRecord } from '../records/tiles.ts';
import { find, type Search } from '../state/catalogue.ts';
import { gender } from './filters.ts';

/** The filters that the list and its count have in common. */
function catalogueSearch(ask: Ask): Search {
  return {
    kind: {
      TypeId: ask.number('TypeId'),
      SubTypeId: ask.number('SubTypeId'),
      DonationTypeId: ask.number('DonationTypeId'),
      InternalCategory: ask.number('InternalCategory'),
    },
    countryId: ask.number('CountryId'),
    minPrice: ask.number('MinPrice'),
    maxPrice: ask.number('MaxPrice'),
  };
}

/**
 * Adds the filters that apply to the paged list and the total count. IsMirel replaces
 * InternalCategory in a copy of kind and leaves the type filters as they were asked for.
 */
function refined(ask: Ask): Search {
  const search = catalogueSearch(ask);
  return {
    ...search,
    // Campaigns in somebody's honour are a kind of their own.
    kind: ask.flag('IsMirel') ? { ...search.kind, InternalCategory: kinds.mirel.InternalCategory } : search.kind,
    almostDone: ask.flag('mostwaiting'),
    fewDirhams: ask.flag('FewDirhams'),
    month: ask.number('month'),
    gender: gender(ask),
    zakat: ask.flag('EnableZakaa'),
    text: ask.text('txtSearch'),
    sort: ask.number('sortOrder'),
  };
}

function list(ask: Ask) {
  const language = ask.language('LanguageId');
  // The presence of pageIndex, even as 0, decides the mode. Without it the extra filters and the
  // sort order are ignored and the first 60 matches go out. Pages count from zero: pageIndex 2
  // with pageSize 10 gives slice(20, 30).
  const isPaged = ask.address.searchParams.has('pageIndex');
  const search = isPaged ? refined(ask) : catalogueSearch(ask);
  const size = isPaged ? ask.number('pageSize') : 60;
  const from = isPaged ? ask.number('pageIndex') * size : 0;
  return find(ask.state.items, search)
    .slice(from, from + size)
    .map(item => itemCard(item, language));
}

/** Countries in which there is something of this kind to give to. */
function countriesOf(ask: Ask) {
  const wanted = ask.number('PaidThroughId');
  // A PaidThroughId of 0 sets no filter. The Set leaves one entry for each country, however many
  // items it has.
  const ids = new Set(
    find(ask.state.items, { paidThroughIds: wanted ? [wanted] : undefined }).map(({ countryId }) => countryId),
  );
  // The order follows the English name, although CountryName carries the Arabic one.
  return [...ids]
    .map(countryOf)
    .sort((a, b) => a.name[1].localeCompare(b.name[1]))
    .map(({ id, name, iso3 }) => ({ CountryID: id, CountryName: name[0], CountryNameEn: name[1], ISO3: iso3 }));
}

function details(ask: Ask) {
  // The number together with its type is tried first; if that pair finds nothing, the number alone
  // decides.
  const item = ask.state.item(ask.number('itemId'), ask.number('itemTypeId')) ?? ask.state.item(ask.number('itemId'));
  if (!item) throw new Refusal(404, 'No such donation');
  return { ...itemDetails(item, ask.language('languageId'), ask.state.now()), CampaignId: ask.number('campaignId') };
}

function tile(ask: Ask) {
  const found = tileById(ask.number('iconId'));
  if (!found) throw new Refusal(404, 'No such category');
  return tileRecord(found, ask.language('languageId'));
}

/**
 * Both values come from the request body here, so the language goes through languageOf instead of
 * ask.language.
 */
const casesByArea = ({ body, state }: Ask) =>
  casesIn(Number(body.SubAreaId), state.items).map(item => caseOnMap(item, languageOf(body.LanguageId)));

/**
 * The counts by area and the cases of one area both come from casesIn, so a count equals the
 * length of the list behind it.
 */
export const catalogueRoutes: Routes = {
  'GET api/User/GetDonorDonationListSearchNew': list,
  'GET api/User/GetDonationProjectsTotalCount': ask => ({ TotalCount: find(ask.state.items, refined(ask)).length }),
  'GET api/User/GetMainDonationCountryItems': countriesOf,
  'GET api/Donation/GetDonationDetails': details,
  'GET api/Donation/GetDonationIconDetails': tile,
  'GET api/Donation/GetDonationSubClassifications': ask =>
    sectionRecords(
      subSections[ask.number('parentId')] ?? [],
      ask.state.items,
      ask.language('languageId'),
      ask.state.now(),
    ),
  'POST api/Donations/GetAssistanceAreas': ({ state }) => ({
    Data: areas.map(({ id, latitude, longitude }) => ({
      SubAreaId: id,
      Latitude: latitude,
      Longitude: String(longitude),
      AssistanceCasesCounts: casesIn(id, state.items).length,
    })),
  }),
  'POST api/Donations/GetAssistanceCasesByArea': ask => ({ Data: casesByArea(ask) }),
  'GET api/donation/GetDonationPackageAddOns': ask => {
    const language = ask.language('LangId');
    return addOns.map(({ id, accountTypeId, countryId, name, amount }) => ({
      DonationPackageItemId: id,
      Name: say(name, language),
      CountryId: countryId,
      CountryName: say(countryOf(countryId).name, language),
      AccountTypeId: accountTypeId,
      MotivatorId: 0,
      TotalAmount: amount,
    }));
  },
};
