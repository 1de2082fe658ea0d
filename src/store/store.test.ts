/*
 * Exercises the reducers and the request helpers together through a test store, by dispatching
 * actions and reading the resulting state. The first tests send finished actions straight to the
 * slices. The later ones run request and pagedList against fake service methods, some of which
 * answer at a moment the test picks, so that late, failed and overlapping answers can be played
 * out in a fixed order.
 */
import { expect, test } from 'vitest';
import { family } from './family';
import { pagedList } from './pagedList';
import { request } from './request';
import type { AppAction } from './store';
import { createTestStore } from './testStore';

const line = (BasketId: number) => ({ BasketId, PaidThroughId: 4, Amount: 50 });

test('an action that no slice handles costs next to nothing and changes nothing', () => {
  const store = createTestStore();
  const payload = Array.from({ length: 1000 }, (_, ItemId) => ({ ItemId }));
  // A thousand rows make the state large enough for needless copying to show in the timing below.
  store.dispatch({ type: 'Projects_List_FETCH_SUCESS', payload });
  const before = store.getState();

  // toString is inherited by plain objects, so a handler lookup that does not check for own keys
  // would find a function there.
  for (const type of ['SUGGESTED_LINKS_FETCH_FAILED', 'GENERAL_GIFT_FETCH_STARTED', 'toString'])
    store.dispatch({ type } as unknown as AppAction);
  // toBe demands the very same state object, not an equal copy, so that subscribers comparing
  // references see no change.
  expect(store.getState()).toBe(before);

  // Other work on the machine slows one round or the other, but not all of them.
  const rounds = Array.from({ length: 10 }, () => {
    // A round gives the average time of 500 dispatches in milliseconds, and the fastest of ten
    // rounds has to stay below 0.05.
    const start = performance.now();
    for (let time = 0; time < 500; time++) store.dispatch({ type: 'USER_LOGOUT' });
    return (performance.now() - start) / 500;
  });
  expect(Math.min(...rounds)).toBeLessThan(0.05);
});

test('the types of a request are found whatever their endings', () => {
  // The start type here has an extra leading T, and LOGIN_SUBMIT below ends in START rather than
  // STARTED, so joining stem and ending by hand would miss them.
  expect(family('GENERAL_GIFT_FETCH').started).toBe('TGENERAL_GIFT_FETCH_STARTED');
  expect(family('LOGIN_SUBMIT')).toEqual({
    started: 'LOGIN_SUBMIT_START',
    success: 'LOGIN_SUBMIT_SUCESS',
    failed: 'LOGIN_SUBMIT_FAILED',
  });
});

test('the badge follows what was deleted, with and without commas, and never falls below nothing', () => {
  const store = createTestStore();
  const lines = [line(31), line(32), line(33)];
  const load = () =>
    store.dispatch({ type: 'CART_FETCH_SUCESS', cartNumber: 3, dataSourceOneTime: lines, dataSourceMonthly: lines });
  // The ids come as a list with a leading comma, a single text, a number or nothing at all. The
  // last case names four ids for three lines: 3 minus 4 must give a count of 0, not -1.
  const cases: [deletedIds: unknown, left: number[], count: number][] = [
    [',31,32', [33], 1],
    ['31', [32, 33], 2],
    [31, [32, 33], 2],
    [undefined, [31, 32, 33], 3],
    [',31,32,33,34', [], 0],
  ];
  for (const [deletedIds, left, count] of cases) {
    // Loading again restores three lines, so the cases do not build on each other.
    load();
    store.dispatch({ type: 'DELETEFROMCART_SUCESS', deletedIds });
    const { dataSelected, cartNumber, showCartFocusIndicator } = store.getState().cart;
    expect(dataSelected).toEqual(left.map(line));
    expect([cartNumber, showCartFocusIndicator]).toEqual([count, count > 0]);
  }
});

test('ticked sponsorships stay those of the list on screen', () => {
  const store = createTestStore();
  // New objects on each call make sure that ticks are matched by their ids and not by reference.
  // The shared ItemId means that SponsorshipId has to take part in the match.
  const rows = () => [
    { ItemId: 1, SponsorshipId: 31 },
    { ItemId: 1, SponsorshipId: 32 },
  ];
  const ticked = () => store.getState().kafalaty.kafalatySelectList;
  store.dispatch({ type: 'KAFALATY_FETCH_SUCESS', kafalaty: rows() });
  // Both rows are sent twice, and two ticks remain: ticking a row again neither adds it nor
  // removes it.
  for (const payload of [...rows(), ...rows()]) store.dispatch({ type: 'ADD_SPONSORSHIP_LIST', payload });
  expect(ticked()).toHaveLength(2);

  // The new list lacks 31 and has a changed 32, so the tick for 31 must go and the one for 32 must
  // take over the fresh row with HasLates.
  const reloaded = [{ ItemId: 1, SponsorshipId: 32, HasLates: true }];
  store.dispatch({ type: 'KAFALATY_FETCH_SUCESS', kafalaty: reloaded });
  expect(ticked()).toEqual(reloaded);
  // Text ids have to match the numeric ids of the row.
  store.dispatch({ type: 'DELETE_SPONSORSHIP_LIST', payload: { ItemId: '1', SponsorshipId: '32' } });
  expect(ticked()).toEqual([]);
});

/** A web service whose answers the test gives when it likes. */
function slowMethod<Reply>() {
  // Calls are kept in the order they were made, so calls[1] answers the second request whenever
  // the test wants.
  const calls: { args: unknown[]; answer(reply?: Reply): Promise<void> }[] = [];
  const method = (...args: unknown[]) =>
    new Promise<Reply | undefined>(resolve => {
      const answer = async (reply?: Reply) => {
        resolve(reply);
        // Waiting for a timer lets the promise callbacks that follow the answer run first, so the
        // store is up to date when answer returns.
        await new Promise(done => setTimeout(done));
      };
      calls.push({ args, answer });
    });
  return { calls, method };
}

test('only the newest answer of a family reaches the store, and each whoever asked for it', async () => {
  const { calls, method } = slowMethod<object>();
  const store = createTestStore();
  const load = request(
    'MOSQUE_FETCH',
    () => method,
    mosque => ({ mosque }),
  );
  // Both requests are under way before either is answered, and the answers then come in reverse
  // order. The late first answer still reaches its own caller but causes no success action.
  const asked = [store.dispatch(load(1)), store.dispatch(load(2))];
  await calls[1].answer({ ItemId: 2 });
  await calls[0].answer({ ItemId: 1 });
  expect(await Promise.all(asked)).toEqual([{ ItemId: 1 }, { ItemId: 2 }]);
  expect(store.getState().project.projectItem).toEqual({ ItemId: 2 });
  expect(store.types()).toEqual(['MOSQUE_FETCH_STARTED', 'MOSQUE_FETCH_STARTED', 'MOSQUE_FETCH_SUCESS']);
});

test('an absent, refused, rejected or malformed answer is one failure; an empty list is none', async () => {
  // The third element is what the failed callback should hear: the refusing reply or a rejected
  // object, but undefined for a missing answer or an Error. A reply with IsSuccess but no Data
  // fails too, since mapping its rows throws.
  const outcomes: [method: () => Promise<unknown>, end: string, explained?: unknown][] = [
    [async () => undefined, 'FAILED'],
    [async () => null, 'FAILED'],
    [async () => Promise.reject(new Error('offline')), 'FAILED'],
    [async () => Promise.reject({ Message: 'No' }), 'FAILED', { Message: 'No' }],
    [async () => ({ IsSuccess: false, Data: [] }), 'FAILED', { IsSuccess: false, Data: [] }],
    [async () => ({ IsSuccess: true }), 'FAILED', { IsSuccess: true }],
    [async () => ({ IsSuccess: true, Data: [] }), 'SUCESS'],
  ];
  for (const [method, end, explained] of outcomes) {
    const store = createTestStore();
    const heard: unknown[] = [];
    const load = request(
      'COUNTRIES_FETCH',
      () => method as () => Promise<{ IsSuccess: boolean; Data: object[] }>,
      ({ Data }) => ({ countries: Data.map(row => row) }),
      { failed: (_run, reply) => heard.push(reply) },
    );
    await store.dispatch(load());
    expect(store.types()).toEqual(['COUNTRIES_FETCH_STARTED', `COUNTRIES_FETCH_${end}`]);
    // The list also shows how often the callback ran: once after a failure and not at all after a
    // success.
    expect(heard).toEqual(end === 'FAILED' ? [explained] : []);
  }
});

test('a paged list repeats its first query, asks for a failed page again and ends with a short page', async () => {
  const { calls, method } = slowMethod<object[]>();
  const store = createTestStore();
  const load = pagedList(
    'Projects_List_FETCH',
    () => method,
    payload => ({ payload }),
    {
      pageAt: 1,
      firstPage: 0,
      end: { type: 'Projects_List_FETCH_FINISHED', pageSize: 2, rows: page => page },
    },
  );
  const list = () => store.getState().projects;

  // Two first pages with different queries overlap. The answer to "old" must be dropped, so rows
  // 99 and 98 do not show up in the list at the end.
  void store.dispatch(load('old', 0));
  void store.dispatch(load('water', 0));
  await calls[0].answer([{ ItemId: 99 }, { ItemId: 98 }]);
  await calls[1].answer([{ ItemId: 1 }, { ItemId: 2 }]);
  expect(list()).toMatchObject({ pageIndex: 1, finished: false });

  // The further page is sent with the query of the first page, "water", whatever the caller
  // passes. The second dispatch makes no call while the first is still waiting, which leaves three
  // calls in total.
  void store.dispatch(load('something else', 1));
  void store.dispatch(load('something else', 1));
  expect(calls).toHaveLength(3);
  expect(calls[2].args).toEqual(['water', 1]);
  // An answer without a reply is a failure, and the index stays at 1 so that the same page can be
  // asked for again.
  await calls[2].answer();
  expect(list()).toMatchObject({ pageIndex: 1, pageLoadingError: true });

  void store.dispatch(load('water', 1));
  // One row is fewer than the page size of 2, which marks the list as finished.
  await calls[3].answer([{ ItemId: 3 }]);
  expect(list()).toMatchObject({ pageIndex: 2, finished: true });
  expect(list().projectsList).toEqual([{ ItemId: 1 }, { ItemId: 2 }, { ItemId: 3 }]);
});

test('the first page begins a list anew where its request says so; every other page adds to it', () => {
  const store = createTestStore();
  // The page number and the clearing flag travel with the start action and the rows with the
  // success action, so the slice has to remember between the two whether to begin anew.
  const load = (pageNumber: number, myProjects: object[], clearPreviousProjectsData = false) => {
    store.dispatch({ type: 'MYPROJECTS_FETCH_STARTED', pageNumber, clearPreviousProjectsData });
    store.dispatch({ type: 'MYPROJECTS_FETCH_SUCESS', myProjects });
    return store.getState().myProjects.myPrivateProjects;
  };
  const [well, school, clinic] = [{ ItemId: 1 }, { ItemId: 2 }, { ItemId: 3 }];
  load(1, [well]);
  expect(load(2, [school])).toEqual([well, school]);
  // The flag makes even page 3 replace the list, while page 1 on the next line does so without it.
  expect(load(3, [clinic], true)).toEqual([clinic]);
  expect(load(1, [well])).toEqual([well]);
});
