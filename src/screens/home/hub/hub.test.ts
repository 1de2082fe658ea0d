/*
 * Checks the rules of the hub: when adverts and the voice tip appear, what marketing and
 * attribution are told, and that links open once. The first tests call plain functions or a store
 * with a made-up service. Those for links put a bare window in place and run on fake timers, since
 * links arrive as window events and some are held back for a few hundred milliseconds.
 */
import { afterEach, beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { submitMobileLoginVerification } from '../../../domain/account/phoneSignIn';
import { submitMobileVerificationAndUserRegistration } from '../../../domain/account/registration';
import { AdsCheckBack, newAdsData } from '../../../domain/session/home';
import { attribution } from '../../../platform/attribution';
import { hearLinks } from '../../../platform/incomingLinks';
import type { Thunk } from '../../../store/store';
import { createTestStore } from '../../../store/testStore';
import { mayPopUp } from './advert';
import { tellIdentity } from './identity';
import { openIncomingLinks, takeAdvertLink } from './linkIntake';
import { startHub } from './startHub';
import { nextTipStep } from './voiceTip';

// The number is the count of views: closing takes 1 to 2, a tap takes 1 to 3, and 3 is used up.
// NaN fails both comparisons in mayPopUp, so it needs no case of its own there.
test.each([
  ['a new one', { StoryId: 7 }, 1, true],
  ['closed once', { StoryId: 7 }, 2, true],
  ['closed twice, or tapped', { StoryId: 7 }, 3, false],
  ['never counted in this language', { StoryId: 7 }, 0, false],
  ['with a counter that nobody can read', { StoryId: 7 }, Number.NaN, false],
  ['that stands for none', { StoryId: 0 }, 1, false],
  ['for the start', { StoryId: 7, IsSplashScreen: true }, 1, false],
])('an advert %s', (_name, advert, views, popsUp) => {
  expect(mayPopUp(advert, views)).toBe(popsUp);
});

test('the tip about the voice assistant shows at five starts', () => {
  const seen = [];
  // Each step is fed back as the kept one. Null isn't among the steps, so indexOf gives -1 and the
  // next is '1'; after '5' comes undefined, which ends the loop.
  for (let kept = nextTipStep(null); kept; kept = nextTipStep(kept)) seen.push(kept);
  expect(seen).toEqual(['1', '2', '3', '4', '5']);
});

test('marketing may write to whoever joins, and hears no more of it from a later sign-in', async () => {
  const amal = { Token: 'T', DonorId: 7, FullName: 'Amal' };
  const phone = { mobile: '55123456', callingCode: '974', code: '123456' };
  const api = {
    MobileLoginOTP: async () => ({ Succeed: true }),
    MobileLoginVerification: async () => ({ Succeed: true, MobileAccounts: [amal] }),
    CreateUser: async () => ({ Succeed: true, ...amal }),
  };
  // Each call gets a store of its own, so the reports of the registration can't mix with those of
  // the sign-in. Only log-ins and consents are kept for comparison.
  const told = async (ask: Thunk<unknown>) => {
    const store = createTestStore({ api });
    await store.dispatch(ask);
    await store.dispatch(tellIdentity('7'));
    return store.reports.filter(([name]) => /logIn|OptIn/.test(name));
  };
  const logIn = ['marketing.logIn', '7'];
  const allowed = ['SmsOptIn', 'EmailOptIn'].map(wish => [`marketing.set${wish}`, true]);
  // The registration logs in and sets both consents, then tellIdentity logs in again. After a
  // plain sign-in only the log-in of tellIdentity is left.
  expect(await told(submitMobileVerificationAndUserRegistration(phone))).toEqual([logIn, ...allowed, logIn]);
  expect(await told(submitMobileLoginVerification(phone.mobile, phone.callingCode, phone.code))).toEqual([logIn]);
});

describe('incoming links', () => {
  beforeEach(() => {
    vi.useFakeTimers();
    // The link that opened the app is read from the address of the page, so it has to be there
    // before hearLinks is called.
    const page = Object.assign(new EventTarget(), { location: { search: '?link=halvera://Cart' } });
    vi.stubGlobal('window', page);
    vi.stubGlobal('document', new EventTarget());
    vi.stubGlobal('navigator', { onLine: true });
    vi.stubGlobal('Notification', { permission: 'denied' });
  });
  afterEach(() => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
  });

  // Plays the part of the platform, whose messages arrive as window events with the content in
  // detail.
  const say = (event: string, detail: unknown) => window.dispatchEvent(new CustomEvent(`halvera:${event}`, { detail }));

  // In the first link auth and donorid are cut out and the rest is told. In the second, auth
  // stands after a semicolon and isn't removed as a parameter; the address still names a donor, so
  // nothing is told.
  test.each([
    ['halvera://Cart?utm=sms&auth=secret&donorid=7&adj_t=a1', ['halvera://Cart?utm=sms&adj_t=a1']],
    ['halvera://Cart;auth=secret', []],
  ])('attribution hears what has opened the app, without whose it is (%s)', async (link, told) => {
    const openedLink = vi.spyOn(attribution, 'openedLink');
    // Encoded, because the link's own & would otherwise end the link parameter early.
    window.location.search = `?link=${encodeURIComponent(link)}`;
    hearLinks();
    onTestFinished(openIncomingLinks(() => {}));
    await vi.advanceTimersByTimeAsync(200);
    expect(openedLink.mock.calls.flat()).toEqual(told);
  });

  // The hub remembers in its module that it has started, so a further test in this file that calls
  // startHub would find it doing nothing.
  test('every source is heard once, however often the home tab is made', async () => {
    const UpdateDeviceToken = vi.fn();
    const { dispatch } = createTestStore({ api: { UpdateDeviceToken } });
    const opened: unknown[] = [];
    hearLinks();
    // Both rounds write to the same list, so a link that reached two listeners would show up
    // twice.
    for (const _tab of [1, 2]) {
      dispatch(startHub());
      onTestFinished(openIncomingLinks(link => opened.push(link)));
    }
    await vi.advanceTimersByTimeAsync(200);
    say('link', 'halvera://Gift');
    say('deferred-link', 'halvera://Siri');
    say('push-opened', { Url: 'halvera://search/water' });
    say('marketing-opened', { hv_dl: 'halvera://Calendar' });
    // A message without a Url opens nothing, and the expected list has no entry for it.
    say('push-opened', {});
    say('push-id', 'new-phone');
    // The marketing link is held back longest, for 300 milliseconds; pushed ones wait 200.
    await vi.advanceTimersByTimeAsync(300);
    expect(opened).toEqual([
      'halvera://Cart',
      'halvera://Gift',
      'halvera://Siri',
      'halvera://search/water',
      'halvera://Calendar',
    ]);
    expect(UpdateDeviceToken).toHaveBeenLastCalledWith(expect.objectContaining({ PlayerID: 'new-phone' }));
  });

  test('the advert that was tapped at the start is followed once', async () => {
    const { dispatch } = createTestStore();
    await dispatch(newAdsData({ StoryId: 7, Url: 'halvera://Gift' }));
    dispatch(AdsCheckBack('1'));
    const opened: unknown[] = [];
    // The first round sets the mark back to null, so the second takeAdvertLink returns before it
    // takes a link.
    for (const _tab of [1, 2]) {
      dispatch(takeAdvertLink());
      onTestFinished(openIncomingLinks(link => opened.push(link)));
      await vi.advanceTimersByTimeAsync(200);
    }
    expect(opened).toEqual(['halvera://Gift']);
  });
});
