/*
 * Shows donors the people they sponsor. The list and the arrears start from the donor's
 * sponsorships in the commitments state and share one record of what is late; the details page
 * picks a single person and adds family, language and yearly reports. Facts such as the parents'
 * jobs or the time left are not stored but chosen from fixed lists by number, so they stay the
 * same from one request to the next.
 */
import { type Ask, Refusal, type Routes } from '../ask.ts';
import { countryOf } from '../data/countries.ts';
import { type Item, PAID_THROUGH } from '../data/items.ts';
import {
  drawingOf,
  introduction,
  jobs,
  languageSpokenIn,
  mothersJobs,
  needs,
  timesLeft,
} from '../data/sponsorships.ts';
import { birthDate, DAY, shortDate } from '../dates.ts';
import { type Both, type Language, say } from '../language.ts';
import { categoryName } from '../records/items.ts';
import type { Sponsorship } from '../state/commitments.ts';

/**
 * Leap days are not counted, so a full year of help is reached after exactly 365 days.
 */
const YEAR = 365 * DAY;
/**
 * Only in this category is the father reported as dead. The mother is too when the item's id
 * divides by 7: with id 14 both are gone, with 15 she is alive.
 */
const ORPHAN = 1;

/**
 * An item without details of a person has no portrait and gives an empty name.
 */
const photo = ({ sponsored, picture }: Item) => (sponsored ? `portrait-${drawingOf(sponsored)}-${picture}.png` : '');

/** The arrears of one sponsorship. */
const arrears = ({ id, item, monthly, late }: Sponsorship) => ({
  SponsorshipId: id,
  CountryId: item.countryId,
  AccountTypeId3: item.accountTypeId,
  Amount: monthly,
  PaymentTypeId: 8,
  Photo: photo(item),
  Sub: late.map(month => ({ LateDate: month })),
});

/**
 * Joins the sponsorship, its item and the country. HasLates and HasNeeds are worked out from the
 * lists, so they cannot disagree with the sponsorship. Lates holds one entry with the late months
 * inside it, or nothing at all.
 */
function sponsorshipRecord(sponsorship: Sponsorship, language: Language) {
  const { id, item, monthly, late, needIds } = sponsorship;
  const country = countryOf(item.countryId);
  // A pair of Arabic and English, like the names; without details of a person, the category name
  // stands in for the introduction.
  const about = item.sponsored ? introduction(item.sponsored) : categoryName(item);
  // The remainder keeps the index inside the list: with four texts, sponsorship 10 gets the one at
  // index 2. The cast holds as long as the list is not empty.
  const left = timesLeft[id % timesLeft.length] as Both;
  return {
    ItemId: item.id,
    SponsorshipId: id,
    PaidThroughId: PAID_THROUGH.sponsorship,
    AccountTypeId: item.accountTypeId,
    DefaultPrice: monthly,
    ContryId: country.id,
    ContryNameAr: country.name[0],
    ContryNameEn: country.name[1],
    TypeNameAr: item.title[0],
    TypeNameEn: item.title[1],
    DescriptionAr: about[0],
    DescriptionEn: about[1],
    TitleAr: item.title[0],
    Image: `@/exportpath/${photo(item)}`,
    HasLates: late.length > 0,
    Lates: late.length ? [arrears(sponsorship)] : [],
    HasNeeds: needIds.length > 0,
    Needs: needs
      .filter(need => needIds.includes(need.id))
      .map(need => ({
        NeedsDetailsId: need.id,
        NeedType: say(need.type, language),
        Name: say(need.name, language),
        CostQr: need.cost,
        CountryId: country.id,
        AccountTypeId: item.accountTypeId,
      })),
    SoponsorshipEndTimeAr: left[0],
    SoponsorshipEndTimeEn: left[1],
  };
}

function sponsorships(ask: Ask) {
  const { donorId } = ask.donor(ask.text('DonorId'));
  // Each flag narrows the list only when it is set. With both set, a sponsorship must have late
  // months and open needs as well.
  return ask.state.commitments
    .sponsorships(donorId)
    .filter(({ late }) => !ask.flag('isOverdueOnly') || late.length > 0)
    .filter(({ needIds }) => !ask.flag('isNeedsOnly') || needIds.length > 0)
    .map(entry => sponsorshipRecord(entry, ask.language('languageId')));
}

/** Orphans have lost their father, and some their mother too; his trade is remembered. */
const parents = ({ id, sponsored }: Item, language: Language) => ({
  IsFatherLive: sponsored?.categoryId !== ORPHAN,
  FatherJob: say(jobs[id % jobs.length] as Both, language),
  IsMotherLive: sponsored?.categoryId !== ORPHAN || id % 7 > 0,
  MotherJob: say(mothersJobs[id % mothersJobs.length] as Both, language),
});

function sponsoredDetails(ask: Ask) {
  const language = ask.language('LanguageId');
  // The donor comes from the session, not from a parameter as in the other handlers here.
  const { donorId } = ask.donor(ask.session()?.donorId);
  // Only this donor's sponsorships are searched, so a person sponsored by somebody else is
  // answered like a number that does not exist.
  const found = ask.state.commitments.sponsorships(donorId).find(({ item }) => item.id === ask.number('SponsoredId'));
  // Covers two cases at once: no sponsorship found, and an item without details of a person.
  if (!found?.item.sponsored) throw new Refusal(404, 'Nobody has this number');
  const { item, since } = found;
  // Goes through found because the check above narrows the type along that path; on the separate
  // item variable, sponsored still counts as possibly undefined.
  const { gender, kind } = found.item.sponsored;
  const year = new Date(ask.state.now()).getUTCFullYear();
  // Only completed years count, so 2.9 years give two reports. The order below is shifted by one:
  // in 2025 with three years it is 2023, 2022, 2024. With none, the list is empty and the
  // remainder is never computed.
  const yearsHelped = Math.floor((ask.state.now() - since) / YEAR);
  return {
    Sponsored: {
      Category3Name: say(kind, language),
      IsMale: gender === 'M',
      Sex: say(gender === 'M' ? ['ذكر', 'Male'] : ['أنثى', 'Female'], language),
      BirthDate: shortDate(birthDate(ask.state.now(), found.item.sponsored)),
      SponsorshipBeginDate: shortDate(since),
      CountryLanguageName: say(languageSpokenIn(item.countryId), language),
      ...parents(item, language),
      OrphanApplicationUrl: `@/${language}/report/${item.id}/application`,
    },
    // As they were filed, not in order.
    Reports: Array.from({ length: yearsHelped }, (_, back) => year - 1 - ((back + 1) % yearsHelped)).map(
      reportYear => ({
        ReportYear: reportYear,
        OrphanReportUrl: `@/${language}/report/${item.id}/${reportYear}`,
      }),
    ),
  };
}

export const sponsorshipRoutes: Routes = {
  'GET api/Account/GetDonorSponsorShipWithAmount': sponsorships,
  'GET api/User/GetSponsoredDetails': sponsoredDetails,
  'GET api/Account/GetDonorSponsorShipsLatePayments': ask => {
    // The number is matched only among the donor's own sponsorships; one that is not there gives
    // an empty list. A sponsorship that is paid up still appears, with an empty Sub.
    const { donorId } = ask.donor(ask.text('DonorId'));
    return ask.state.commitments
      .sponsorships(donorId)
      .filter(({ id }) => id === ask.number('SponsorshipId'))
      .map(arrears);
  },
};
