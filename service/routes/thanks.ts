/*
 * Answers the thank-you request with fixed cards of what donations achieve, fixed suggestions of
 * accounts, and two short lists of projects. The handler finds the donor from the request, gathers
 * the items of that donor's payments, and splits the public projects by whether they are among
 * them. Titles and scenes come from the funds by account id.
 */
import type { Ask, Routes } from '../ask.ts';
import { type Fund, funds } from '../data/causes.ts';
import { UNRESTRICTED } from '../data/countries.ts';
import { PAID_THROUGH } from '../data/items.ts';
import { type Both, say } from '../language.ts';
import { itemCard } from '../records/items.ts';
import { find } from '../state/catalogue.ts';

/**
 * The answer keeps this order. Each id needs a fund, since `fundOf` casts its result and the
 * handler destructures it at once.
 */
const SUGGESTED = [1201, 1211, 1205, 1202];

/** What the donors of an account have achieved, one card each. */
const achievements: {
  accountId: number;
  color: string;
  link: string;
  /**
   * Set where `people` is not: the 140 of account 1205 makes `General` true and leaves
   * `DivisionResult` undefined.
   */
  perPerson?: number;
  people?: number;
  words: Both;
}[] = [
  {
    accountId: 1211,
    color: '#DDEFF7',
    link: 'halvera://pageByTabIndex/531',
    people: 18400,
    words: ['بفضل تبرعك يشرب أهالي القرى ماءً نظيفًا.', 'Thanks to you, whole villages drink clean water.'],
  },
  {
    accountId: 1205,
    color: '#FDE3E5',
    link: 'halvera://pageByTabIndex/571',
    perPerson: 140,
    words: ['يوفر دواء أسبوع لمريض.', 'gives a patient a week of medicine.'],
  },
  {
    accountId: 1204,
    color: '#FCE4EE',
    link: 'halvera://pageByTabIndex/512',
    people: 6200,
    words: ['بفضل تبرعك يعيش الأيتام بأمان مع أسرهم.', 'Thanks to you, orphans live safely with their families.'],
  },
];

const MESSAGE: Both = ['كل عطاء منك يصنع يومًا أفضل لإنسان.', 'Every gift of yours makes somebody’s day better.'];

const fundOf = (accountId: number) => funds.find(fund => fund.accountId === accountId) as Fund;

function thanks(ask: Ask) {
  const language = ask.language('LanguageId');
  const donor = ask.donorOrGuest(ask.text('DonorId'));
  const { items, payments } = ask.state;
  // Holds the item objects themselves, so the tests with `has` below go by identity: payment lines
  // and `items` must share the same objects. Without a donor the set is empty, and so is the
  // contributed list.
  const given = new Set(
    (donor ? payments.of(donor.donorId) : []).flatMap(({ lines }) => lines.map(({ item }) => item)),
  );
  const projects = find(items, { paidThroughIds: [PAID_THROUGH.project], mirel: false, sort: 2 }).filter(
    ({ isPrivate }) => !isPrivate,
  );
  // Picture addresses start with `@/`, which the server replaces by the host that the caller
  // asked.
  return {
    showCalendar: true,
    SuggestedProjectsAccounts: SUGGESTED.map(fundOf).map(({ accountId, title, scene }) => ({
      AppearAs: say(title, language),
      AccountName: say(title, language),
      Image: `@/pictures/tile-${scene}-${accountId}.png`,
      AccountTypeId: accountId,
      DefaultCountryId: UNRESTRICTED,
      CountryId: UNRESTRICTED,
      CategoryName: say(title, language),
      CategoryNameEn: title[1],
    })),
    contributedProjectsAccounts: achievements.map(({ accountId, color, link, perPerson, people, words }) => ({
      AppearAs: say(fundOf(accountId).title, language),
      General: perPerson !== undefined,
      MobIconColor: color,
      WebIcon: `@/pictures/icon-${fundOf(accountId).scene}.svg`,
      PerPerson: perPerson,
      DivisionResult: people,
      AdvertisingTitleAr: words[0],
      AdvertisingTitleEn: words[1],
      AccountAdsDescriptionAr: words[0],
      AccountAdsDescriptionEn: words[1],
      MobileDeepLink: link,
      AdsColor: '#074C83',
      AdsDescriptionAr: MESSAGE[0],
      AdsDescriptionEn: MESSAGE[1],
      ViewAllDeepLink: 'halvera://pageByTabIndex/537',
    })),
    RandomRrojects: projects
      .filter(item => !given.has(item))
      .slice(0, 2)
      .map(item => itemCard(item, language)),
    ContributedProjectsList: projects
      .filter(item => given.has(item))
      .slice(0, 8)
      .map(item => itemCard(item, language)),
  };
}

export const thanksRoutes: Routes = { 'GET api/User/GetThankyouForYourSupport': thanks };
