import { legacyStrings } from '../../localization/legacyStrings';
import type { DonationCountry } from '../../services/records/catalogue';
import type { Id, Optional } from '../../services/records/replies';
import type { SeasonalCountry } from '../../services/records/search';
import { request } from '../../store/request';
import { labelled } from '../common/pickerRows';

export const allCountries: DonationCountry = {
  CountryID: 0,
  CountryName: 'الكل',
  CountryNameEn: 'All',
  ISO3: undefined,
};

export const fetchCountries = request(
  'COUNTRIES_FETCH',
  ({ api }) =>
    async (paidThroughId: Optional) => {
      const countries = await api.GetMainDonationCountryItems(paidThroughId);
      const inArabic = api.language === '1';
      return (
        countries &&
        labelled([allCountries, ...countries], row => (inArabic ? row.CountryName : (row.CountryNameEn ?? '')))
      );
    },
  countries => ({ countries }),
  { place: 'countries' },
);

const withCost = (name: string, cost = 0) => `${name} - ${cost} ${legacyStrings.QR}`;

/** Countries of sacrifices, with the price of one animal. */
export const fetchAdhaSeasonalCountries = request(
  'Adahy_COUNTRIES_FETCH',
  ({ api }) =>
    async (typeId: Id) => {
      const reply = await api.GetAdhaSeasonalCountries(typeId);
      const name = (row: SeasonalCountry) => (api.language === '1' ? row.CountryName : (row.CountryNameEn ?? ''));
      const label = (row: SeasonalCountry) =>
        row.ApprovedCostPerPiece ? withCost(name(row), row.ApprovedCostPerPiece) : name(row);
      return reply?.Success ? labelled(reply.Data, label) : undefined;
    },
  countries => ({ countries }),
  { place: 'countries' },
);

/** Countries of iftar meals, with the price of one. A row without an id stands for all of them. */
export const fetchEftarCountries = request(
  'EFTARCOUNTRIES_FETCH',
  ({ api }) =>
    async (typeId: Id) => {
      const label = (row: SeasonalCountry) =>
        Number(row.CountryId) > 0 ? withCost(row.CountryName, row.ApprovedCostPerPiece) : row.CountryName;
      const reply = await api.GetRamadanSeasonalCountries(typeId);
      return reply?.Data && labelled(reply.Data, label);
    },
  countries => ({ countries }),
);

export const fetchSponsorshipCategory = request(
  'SPONSORSHIP_CATEGORY_FETCH',
  ({ api }) => api.GetSponsorshipCategory,
  rows => ({ sponsorshipCategory: labelled(rows, ({ CategoryName }) => CategoryName) }),
);
