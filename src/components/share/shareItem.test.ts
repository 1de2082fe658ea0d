/*
 * Checks which link an item gives in each language, and how registerShare fills its request and
 * reads the reply. The language is a shared flag that tests flip between calls, and service()
 * builds an object that records what it was asked and gives a fixed reply.
 */
import { expect, test, vi } from 'vitest';
import type { ShareInfoReply, ShareInfoRequest } from '../../services/records/startUp';
import { deeplinkRoutes, linkOf, registerShare, type ShareItem } from './shareItem';

/**
 * Hoisted, because vi.mock is moved above the imports and its factory reads this object.
 */
const language = vi.hoisted(() => ({ isRTL: false }));
vi.mock('../../platform/layoutDirection', async original => ({
  ...(await original<object>()),
  // A getter, so that each access sees the flag's present value; a plain property would keep the
  // one from when the mock was made.
  get isRTL() {
    return language.isRTL;
  },
}));

const AR = 'https://halvera.example/ar/1';
const EN = 'https://halvera.example/en/1';
const BOTH = 'https://halvera.example/1';

test.each<[string, ShareItem, inEnglish: string, inArabic: string]>([
  ['each language has its own', { ShareLinkAr: AR, ShareLinkEn: EN }, EN, AR],
  ['one serves the other', { ShareLinkEn: EN, ShareLinkAr: null }, EN, EN],
  ['an empty one counts', { ShareLinkAr: '', ShareLinkEn: EN }, EN, ''],
  ['one for both comes last', { ShareLink: BOTH }, BOTH, BOTH],
  ['there is none', {}, '', ''],
])('the link of an item: %s', (_case, item, inEnglish, inArabic) => {
  language.isRTL = false;
  expect(linkOf(item)).toBe(inEnglish);
  language.isRTL = true;
  expect(linkOf(item)).toBe(inArabic);
});

function service(reply?: ShareInfoReply) {
  const asked: ShareInfoRequest[] = [];
  return {
    asked,
    language: '1' as const,
    // Without a reply it resolves to undefined, which registerShare treats like an instance id of
    // 0: no share.
    PostItemShareInfo: async (request: ShareInfoRequest) => {
      asked.push(request);
      return reply;
    },
  };
}

test('a share is registered with its way back into the app, and gives the link that is counted', async () => {
  language.isRTL = true;
  const item = { ShareLinkAr: AR, ArName: 'بئر', EnName: 'Well', PaidThroughId: 6 };
  const api = service({ SocialShareLinkInstanceID: 9, ShareLink: `${AR}?s=9`, ShareLinkEn: `${EN}?s=9` });
  const wish = { item, deeplinkRoute: deeplinkRoutes.campaign, deeplinkParams: 12 };

  // In Arabic the reply's ShareLink is the tracked one and its ShareLinkEn goes unused, while link
  // stays the item's own.
  expect(await registerShare(api, null, wish, 'whatsapp')).toEqual({
    title: 'بئر',
    link: AR,
    trackedLink: `${AR}?s=9`,
  });
  expect(api.asked).toEqual([
    expect.objectContaining({
      DonorId: 0,
      LanguageId: '1',
      ShareLink: AR,
      PaidThroughId: 6,
      ServiceName: 'whatsapp',
      DeepLink: 'halvera://campaign/12',
    }),
  ]);
});

test('without a tracked link the own one is shared, and a refused share is none', async () => {
  // Holds in either language, since linkOf falls back to the Arabic link when there is no English
  // one.
  const wish = { item: { ShareLinkAr: AR } };
  expect(await registerShare(service({ SocialShareLinkInstanceID: 9 }), 7, wish)).toMatchObject({ trackedLink: AR });
  expect(await registerShare(service({ SocialShareLinkInstanceID: 0, ShareLink: AR }), 7, wish)).toBeUndefined();
  expect(await registerShare(service(), 7, wish)).toBeUndefined();
});
