import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { wait } from '../../platform/wait';
import { act } from '../../store/run';
import { createTestStore, homeInfo } from '../../store/testStore';
import { askForHome, generalCountry, stopWaitingForHome, waitForHome } from './homeRequest';

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

/** Notes in which second home is asked for. */
function phone(answer: () => Promise<object | undefined>) {
  const begun = Date.now();
  const asked: number[] = [];
  const note = () => {
    asked.push((Date.now() - begun) / 1000);
    return answer();
  };
  const { dispatch } = createTestStore({ wait, api: { GetHVAppHomePageInfo: note } });
  return { dispatch, asked };
}

test('home is asked for ever more seldom until it has come, and never from the background', async () => {
  let home: object | undefined;
  const { dispatch, asked } = phone(async () => home);
  void dispatch(waitForHome());
  await pass(35);
  dispatch(stopWaitingForHome());
  await pass(600);
  expect(asked).toEqual([0, 10, 30]);

  // The donor is back; then the connection is lost for a while.
  void dispatch(waitForHome());
  await pass(15);
  void dispatch(waitForHome('failure'));
  await pass(15);
  expect(asked.slice(3)).toEqual([635, 645, 660]);

  home = homeInfo;
  await pass(600);
  expect(asked.slice(6)).toEqual([680]);
});

test('whoever asks while an answer is on its way waits for that one', async () => {
  const { dispatch, asked } = phone(() => wait(50_000).then(() => homeInfo));
  void dispatch(waitForHome());
  await pass(20);
  void dispatch(waitForHome());
  const press = dispatch(askForHome());
  const gift = dispatch(act(generalCountry)());
  await pass(40);
  await press;
  expect(await gift).toBe(613);
  await pass(600);
  expect(asked).toEqual([0]);
});
