import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import { fetchGeneralSearchCards } from './search';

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
