/*
 * Serves what is sold by the piece in a season. Two routes list the price of one piece by country,
 * built by a shared function that makes handlers. The other two describe the season's shop and
 * list its products; both accept only the one known campaign and otherwise return a refusal. Shop
 * categories come from seasonalPieces, and their accountId is what ties a product to its category.
 */
import type { Ask, Routes } from '../ask.ts';
import { seasonalPieces } from '../data/causes.ts';
import { countryOf } from '../data/countries.ts';
import { PAID_THROUGH } from '../data/items.ts';
import { IFTAR, piecesByCountry, SACRIFICE } from '../data/seasonal.ts';
import { CAMPAIGN } from '../data/tiles.ts';
import { refusalBody } from '../faults.ts';
import { type Language, say } from '../language.ts';
import { itemCard } from '../records/items.ts';
import { find } from '../state/catalogue.ts';

/**
 * Takes the settings first and returns the handler, so the account is fixed when the routes are
 * set up while the language is chosen for each request. The sacrifice route fixes it to Arabic;
 * CountryNameEn is in English either way.
 */
const countryPrices = (accountId: number, nameIn: (ask: Ask) => Language) => (ask: Ask) => ({
  Success: true,
  Data: piecesByCountry(accountId).map(({ country, price }) => ({
    CountryId: country.id,
    CountryName: say(country.name, nameIn(ask)),
    CountryNameEn: country.name[1],
    ApprovedCostPerPiece: price,
    ProjectSeasonalAccountTypeId: accountId,
  })),
});

/**
 * Country 0 is the default and is meant for a search that is not tied to one country.
 */
const productsOf = (ask: Ask, countryId = 0) =>
  find(ask.state.items, { paidThroughIds: [PAID_THROUGH.seasonal], countryId });

/**
 * Has to be asked first in both shop handlers, since what follows assumes the one campaign and
 * does not look at the number again.
 */
const isKnown = (ask: Ask) => ask.number('campaignId') === CAMPAIGN.products;
const unknown = () => refusalBody('This campaign is over');

function campaign(ask: Ask) {
  if (!isKnown(ask)) return unknown();
  const language = ask.language('languageId');
  // Built from the products themselves, so only countries that have something on offer are listed,
  // each once.
  const countries = [...new Set(productsOf(ask).map(({ countryId }) => countryId))];
  // The totals are fixed figures, not sums of payments. Category 0, 'All', is put in front of the
  // real ones; products treats 0 as no filter, so the two must stay in step.
  return {
    IsSuccess: true,
    Data: {
      CampaignDetails: {
        CampaignName: say(['متجر الموسم', 'Season’s shop'], language),
        Description: say(
          [
            'إفطار وسلال وأضاحٍ وكسوة، بسعر ثابت لكل سهم.',
            'Iftar meals, baskets, sacrifices and clothes, each at a fixed price.',
          ],
          language,
        ),
        ImageUrl: '@/pictures/basket-801.png',
        IconPath: '@/pictures/icon-basket.svg',
        UnitName: say(['سهم', 'shares'], language),
        UnitTitle: say(['ما تحقق', 'So far'], language),
        TotalCompletedCount: 18420,
        TotalApprovedCount: 30000,
        ShareLink: `@/${language}/qa/seasonal/index?id=${CAMPAIGN.products}`,
      },
      ProductCategories: [
        { CategoryId: 0, CategoryName: say(['الكل', 'All'], language) },
        ...seasonalPieces.map(piece => ({
          CategoryId: piece.accountId,
          CategoryName: say(piece.group ?? piece.title, language),
        })),
      ],
      SeasonalCountries: countries.map(id => ({
        Id: id,
        CountryId: id,
        CountryName: say(countryOf(id).name, language),
      })),
    },
  };
}

function products(ask: Ask) {
  if (!isKnown(ask)) return unknown();
  const language = ask.language('languageId');
  // With 0 the filter below lets each category through; another number leaves only the category
  // whose accountId equals it.
  const wanted = ask.number('categoryId');
  // Read straight from the address of the request; a missing parameter gives an empty text.
  const text = ask.address.searchParams.get('searchText') ?? '';
  // One search serves all categories. Its hits are divided up below by accountTypeId, so inside a
  // category they keep the order of the search, while the categories follow seasonalPieces.
  const found = find(ask.state.items, {
    paidThroughIds: [PAID_THROUGH.seasonal],
    countryId: ask.number('countryId'),
    sort: ask.number('sortOrder'),
    text,
  });
  // A piece without a group name goes by its title, as in the category list of the campaign. The
  // fields id, Price and CampaignId stand after the spread card, so they win over fields of the
  // same name.
  const groups = seasonalPieces
    .filter(({ accountId }) => !wanted || accountId === wanted)
    .map(({ accountId, title, group }) => ({
      Category: { CategoryId: accountId, CategoryName: say(group ?? title, language) },
      Products: found
        .filter(item => item.accountTypeId === accountId)
        .map(item => ({ ...itemCard(item, language), id: item.id, Price: item.price, CampaignId: CAMPAIGN.products })),
    }));
  // Categories left without products are dropped only now, after the grouping; if the search finds
  // nothing, the response is a success with an empty list.
  return { IsSuccess: true, Data: groups.filter(({ Products }) => Products.length > 0) };
}

export const seasonalRoutes: Routes = {
  'GET api/Donations/GetRamadanSeasonalCountries': countryPrices(IFTAR, ask => ask.language('languageId')),
  'GET api/Donations/GetAdhaSeasonalCountries': countryPrices(SACRIFICE, () => 'ar'),
  'GET api/seasonal/getproductcategories': campaign,
  'GET api/seasonal/getproducts': products,
};
