import { expect, test } from 'vitest';
import { createPages } from './pages';

/** A service that answers when the test says so. */
function slowList(pageSize?: number) {
  const asked: { page: number; answer(rows?: string[]): Promise<void> }[] = [];
  const list = createPages<string>(
    page =>
      new Promise(resolve => {
        const answer = async (rows?: string[]) => {
          resolve(rows);
          await new Promise(done => setTimeout(done));
        };
        asked.push({ page, answer });
      }),
    pageSize,
  );
  return { ...list, asked };
}

test('one page is loaded at a time, a failed one is asked for again, and a short one ends the list', async () => {
  const { asked, get, loadMore, reload } = slowList(2);
  reload();
  loadMore();
  expect(asked).toHaveLength(1);
  await asked[0].answer(['a', 'b']);
  loadMore();
  await asked[1].answer();
  expect(get()).toEqual({ rows: ['a', 'b'], isLoading: false, hasFailed: true, isFinished: false });

  loadMore();
  await asked[2].answer(['c']);
  expect(get()).toEqual({ rows: ['a', 'b', 'c'], isLoading: false, hasFailed: false, isFinished: true });
  loadMore();
  expect(asked.map(({ page }) => page)).toEqual([0, 1, 1]);
});

test('a list that is loaded again keeps its rows until the new ones come, and takes no late page', async () => {
  const { asked, get, loadMore, reload } = slowList(1);
  reload();
  await asked[0].answer(['old']);
  loadMore();
  reload();
  await asked[1].answer(['late']);
  expect(get()).toMatchObject({ rows: ['old'], isLoading: true });
  await asked[2].answer(['new']);
  expect(get().rows).toEqual(['new']);
  loadMore();
  expect(asked[3].page).toBe(1);
});

test('a list of several pages is loaded again as long as it is, all at once; without an answer it stays', async () => {
  const { asked, get, loadMore, reload } = slowList(1);
  const shown = () => get().rows.join();
  reload();
  await asked[0].answer(['a']);
  loadMore();
  await asked[1].answer(['b']);
  reload();
  await asked[2].answer(['A']);
  expect([shown(), asked.slice(2).map(({ page }) => page)]).toEqual(['a,b', [0, 1]]);
  await asked[3].answer(['B']);
  expect(shown()).toBe('A,B');
  reload();
  await asked[4].answer(['late']);
  await asked[5].answer();
  expect([shown(), get().hasFailed]).toEqual(['A,B', true]);
  loadMore();
  expect(asked[6].page).toBe(2);
});

test('a refusal in place of rows is a page that failed', async () => {
  const refusal = { IsSuccess: false, Message: 'No' } as unknown as string[];
  const { get, reload } = createPages(async () => refusal);
  await reload();
  expect(get()).toMatchObject({ rows: [], hasFailed: true });
});

test('a list without a page size is there with its first answer', async () => {
  const { asked, get, reload } = slowList();
  reload();
  await asked[0].answer(['a']);
  expect(get().isFinished).toBe(true);
});
