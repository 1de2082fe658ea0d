/*
 * Reads both text tables in English, switches the language, reads them again and compares what is
 * missing with lists of known exceptions.
 */
import { afterEach, expect, test } from 'vitest';
import { legacyStrings } from './legacyStrings';
import { appStrings } from './strings';
import { setLanguage } from './texts';

// The language is shared module state, so a later test would otherwise start in Arabic.
afterEach(() => setLanguage('en'));

/** Every text of the active language, by section and key. */
const allTexts = () =>
  Object.entries({ ...appStrings, legacy: legacyStrings }).flatMap(([section, texts]) =>
    Object.entries(texts)
      .filter(([, text]) => typeof text !== 'function')
      .map(([key, text]) => ({ key: `${section}.${key}`, text: text as string | undefined })),
  );

const ARABIC = /[\u0600-\u06ff]/;

test('every text is there in both languages, and Arabic ones are Arabic', () => {
  // Must be gathered before the switch: spreading the table runs its getters, which read the
  // language of that moment.
  const english = allTexts();
  setLanguage('ar');
  const arabic = allTexts();

  // A gap in English shows up here because Arabic never fills it. The order counts too: sections
  // as declared, legacy last.
  expect(english.filter(({ text }) => !text).map(({ key }) => key)).toEqual([
    'addToBasket.setDonationAmount',
    'legacy.projectDescription',
    'legacy.projectGoals',
  ]);
  // A text without Arabic falls back on English, so it has no Arabic letter and lands in this
  // list.
  expect(arabic.filter(({ text = '' }) => !ARABIC.test(text)).map(({ key }) => key)).toEqual([
    'CartStrings.applePay',
    'CartStrings.HV_phone',
    'SiriOnboarding.fromEn',
    'home.license',
    'legacy.l',
    'legacy.mealAmount',
    'legacy.inHonorOf',
    'legacy.supportNumber',
  ]);
});
