import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { fetchAdhaSeasonalCountries, fetchCountries, fetchEftarCountries } from './lookUps';

const answering = (answer: unknown) => async () => answer;

test('the rows of a picker show a name in the active language, and what one piece costs', async () => {
  const rows = [
    { CountryId: 0, CountryName: 'كل الدول', CountryNameEn: 'Anywhere', ApprovedCostPerPiece: 20 },
    { CountryId: 5, CountryName: 'اليمن', CountryNameEn: 'Yemen', ApprovedCostPerPiece: 850 },
    { CountryId: 6, CountryName: 'السودان', CountryNameEn: 'Sudan', ApprovedCostPerPiece: 0 },
  ];
  const labels = async (language: string) => {
    const api = {
      language,
      GetMainDonationCountryItems: answering(rows),
      GetAdhaSeasonalCountries: answering({ Success: true, Data: rows }),
      GetRamadanSeasonalCountries: answering({ Data: rows }),
    };
    const store = createTestStore({ api });
    const shown = () => store.getState().categories.countriesList.map(({ value }) => value);
    await store.dispatch(fetchCountries(4));
    const countries = shown();
    await store.dispatch(fetchAdhaSeasonalCountries(1));
    await store.dispatch(fetchEftarCountries(2));
    return [countries, shown(), store.getState().ramadanEftar.countriesList.map(({ value }) => value)];
  };
  const iftar = ['كل الدول', 'اليمن - 850 QR', 'السودان - 0 QR'];
  expect(await labels('2')).toEqual([
    ['All', 'Anywhere', 'Yemen', 'Sudan'],
    ['Anywhere - 20 QR', 'Yemen - 850 QR', 'Sudan'],
    iftar,
  ]);
  expect((await labels('1'))[0]).toEqual(['الكل', 'كل الدول', 'اليمن', 'السودان']);
});
