import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { fetchAdhaSeasonalCountries, fetchCountries, fetchEftarCountries, fetchGeneralSearchCards } from './lookUps';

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

test('a page of cards that is asked for too early costs the first one no rows', async () => {
  const answers: ((cards: string[]) => void)[] = [];
  const store = createTestStore({
    api: { GetGeneralSearchCards: () => new Promise(resolve => answers.push(resolve)) },
  });
  const query = (page: number) => Array(21).fill(null).concat(page) as Parameters<typeof fetchGeneralSearchCards>;

  const first = store.dispatch(fetchGeneralSearchCards(...query(1)));
  store.dispatch(fetchGeneralSearchCards(...query(2)));
  answers[0](['well', 'school']);
  await first;
  const next = store.dispatch(fetchGeneralSearchCards(...query(2)));
  answers[1](['clinic']);
  await next;
  expect(store.getState().searchCards).toMatchObject({
    searchCardsList: ['well', 'school', 'clinic'],
    latestSearchCards: ['clinic'],
  });
});
