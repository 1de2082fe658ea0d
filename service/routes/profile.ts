/*
 * Shows and changes a donor's account. The reading handlers find the donor through ask.donor, then
 * join the account with payments, commitments and items from the shared state. The changing
 * handlers check their input first and then write straight into the account object that ask.donor
 * returned, so there is no separate saving step here. Most refusals and confirmations are built by
 * two small helpers, in the language the request asks for.
 */
import { type Ask, type Routes, textOf } from '../ask.ts';
import { countryOf } from '../data/countries.ts';
import { type Item, PAID_THROUGH } from '../data/items.ts';
import { otherApps } from '../data/otherApps.ts';
import { DAY, endOfDay, isoDate, readDate, shortDate } from '../dates.ts';
import { refusalBody } from '../faults.ts';
import { sealId } from '../identity.ts';
import { type Both, type Language, languageOf, say } from '../language.ts';
import { kindName } from '../records/items.ts';
import { methodName } from '../records/receipts.ts';
import { digits, FIRST_DONOR } from '../state/accounts.ts';
import { sum } from '../state/baskets.ts';

/**
 * Thirty days, not a calendar month: the profile's total covers a window that moves along with the
 * clock.
 */
const MONTH = 30 * DAY;

/**
 * The refusal is returned as an ordinary response body, not thrown, so callers must return it
 * themselves to stop before the account is changed.
 */
const wrong = (reason: Both, language: Language) => refusalBody(say(reason, language));
/**
 * Sets both IsSuccess and Success, because other responses here use now one name, now the other.
 */
const done = (message: Both, language: Language) => ({
  IsSuccess: true,
  Success: true,
  Message: say(message, language),
});

/**
 * The counts are narrower than their names: ProjectsCount takes only private projects, and
 * DeductionsCount only active deductions. An empty mobile number is passed on as it is, so that no
 * calling code appears without a number behind it.
 */
function profile(ask: Ask) {
  const { photo, donorId, fullName, userName, address, mobile, callingCode, email, emailOptIn, smsOptIn } = ask.donor(
    ask.text('DonorId'),
  );
  const { payments, commitments, now } = ask.state;
  const lastMonth = payments.of(donorId).filter(({ at }) => at > now() - MONTH);
  return {
    DonorId: donorId,
    FullName: fullName,
    UserName: userName,
    Address: address,
    Mobile: mobile && `+${callingCode} ${mobile}`,
    Email: email,
    DonorPhotoPath: photo,
    LastMonthDonorPayments: sum(lastMonth),
    SponsoredCount: commitments.sponsorships(donorId).length,
    ProjectsCount: commitments.projects(donorId).filter(({ item }) => item.isPrivate).length,
    DeductionsCount: commitments.deductions(donorId).filter(({ isActive }) => isActive).length,
    settingsBadgeCount: 0,
    EmailOptIn: emailOptIn,
    SMSOptIn: smsOptIn,
  };
}

/** Contributions to shared projects have a number of their own here. */
const CONTRIBUTION = 7;

/**
 * Gives one row for each line of a receipt, not for each receipt: a receipt with three lines
 * becomes three rows with the same ReceiptNo and date. A line paid through a project that is not
 * private, or whose item is absent, gets the contribution number instead of its own.
 */
function history(ask: Ask) {
  const language = ask.language('languageId');
  const { donorId } = ask.donor(ask.text('DonorId'));
  // A missing start date means the beginning of 1970 and a missing end date means today, so a
  // request without dates gets the whole history.
  const from = readDate(ask.given('fromDate')) ?? 0;
  const to = readDate(ask.given('toDate')) ?? ask.state.now();
  // The end date is stretched to the end of its day, otherwise payments made during that last day
  // would drop out. The filter also makes a new array, so the sorting below, which works in place,
  // leaves the stored payments in their order.
  const receipts = ask.state.payments.of(donorId).filter(({ at }) => at >= from && at <= endOfDay(to));
  return {
    IsSuccess: true,
    Data: receipts
      .sort((a, b) => b.at - a.at)
      .flatMap(receipt =>
        receipt.lines.map(line => ({
          AmountQR: line.amount,
          DonationDate: isoDate(receipt.at),
          DateCreated: shortDate(receipt.at),
          AppearAsLevel: say(line.title, language),
          PaymentTypeName: say(methodName(receipt.paymentTypeId), language),
          CountryName: say(countryOf(line.countryId).name, language),
          ReceiptNo: receipt.receiptNo,
          PaidThroughID:
            line.paidThroughId === PAID_THROUGH.project && !line.item?.isPrivate ? CONTRIBUTION : line.paidThroughId,
          PaidThroughName: line.item ? say(kindName(line.item), language) : '',
        })),
      ),
  };
}

/** Whom the first donor has helped until they stood on their own feet. */
const grownUp = (items: Item[]) =>
  items.filter(({ paidThroughId, id, taken }) => paidThroughId === PAID_THROUGH.sponsorship && id % 6 === 2 && !taken);

/** One a year for each person, one for each project. */
function reports(ask: Ask) {
  // The year and the page are worked out afresh for each request; nothing about earlier pages is
  // remembered.
  const { donorId } = ask.donor(ask.text('donorId'));
  const { commitments, now, items } = ask.state;
  const isProject = ask.flag('isProject');
  const running = (isProject ? commitments.projects(donorId) : commitments.sponsorships(donorId)).map(
    ({ item }) => item,
  );
  // Finished sponsorships are added only for the first donor, and only when sponsorships are asked
  // for; other donors see just what is running.
  const about = !isProject && donorId === FIRST_DONOR ? [...running, ...grownUp(items)] : running;
  const thisYear = new Date(now()).getUTCFullYear();
  // Projects have a report for last year only, sponsorships for the last four years: in 2025 that
  // is 2024, 2023, 2022 and 2021.
  const years = (isProject ? [1] : [1, 2, 3, 4]).map(back => thisYear - back);
  const size = ask.number('resultsPerPage');
  // Pages count from 1, so page 2 with 10 results starts at index 10.
  const from = (ask.number('pageNumber') - 1) * size;
  // The year is the outer loop, so everybody's newest report comes before anybody's older one, and
  // paging cuts through the joined list. With three people and five results a page, page 1 holds
  // three reports of last year and two of the year before; page 2 begins with the third person of
  // that earlier year.
  return years
    .flatMap(year => about.map(item => ({ item, year })))
    .slice(from, from + size)
    .map(({ item, year }) => ({
      ItemId: `${item.id}-${year}`,
      NameAr: item.title[0],
      NameEn: item.title[1],
      Year: year,
      ReportPath: `@/${ask.language('languageId')}/report/${item.id}/${year}`,
    }));
}

function editProfile(ask: Ask) {
  const account = ask.donor(ask.text('donorId'));
  const { FullName, Address, EmailOptIn, SMSOptIn, File } = ask.body;
  // The name is checked before anything is written, so a refused request leaves the account
  // untouched.
  if (!textOf(FullName)) return wrong(['اكتب الاسم', 'Please write your name'], ask.language('languageId'));
  // Name and address are overwritten on each successful call, unlike the fields below, which
  // change only when they are sent.
  Object.assign(account, { fullName: textOf(FullName), address: textOf(Address) });
  // The switches are compared as text: 'true' turns one on, any other value that was sent turns it
  // off, and a missing one keeps its present state.
  if (EmailOptIn !== undefined) account.emailOptIn = EmailOptIn === 'true';
  if (SMSOptIn !== undefined) account.smsOptIn = SMSOptIn === 'true';
  // An empty File keeps the present photo.
  if (textOf(File)) account.photo = textOf(File);
  return { Success: true, response: '' };
}

function changePassword(ask: Ask) {
  const { donorId, oldPassword, newPassword, languageId } = ask.body;
  const account = ask.donor(donorId);
  const language = languageOf(languageId);
  // However the donor has signed in: two minutes with somebody else's phone must not be enough.
  if (account.password && !oldPassword)
    return wrong(['اكتب كلمة المرور الحالية أيضًا', 'Please write your current password, too'], language);
  // An account that has no password yet passes both checks on the old one, which is how a first
  // password gets set.
  if (account.password && account.password !== oldPassword)
    return wrong(['كلمة المرور الحالية غير صحيحة', 'The current password is wrong'], language);
  // Six characters is the least that is accepted. This comes after the checks on the old password,
  // so a caller who fails those learns nothing about the new one.
  if (textOf(newPassword).length < 6) return wrong(['كلمة المرور قصيرة', 'The password is too short'], language);
  account.password = textOf(newPassword);
  return done(['تغيّرت كلمة المرور', 'Your password has changed'], language);
}

function changeUserName(ask: Ask) {
  const account = ask.donor(ask.body.DonorId);
  const language = ask.language('languageId');
  const name = textOf(ask.body.NewUserName);
  // An empty name and a taken one get the same message.
  if (!name || ask.state.accounts.byUserName(name))
    return wrong(['اسم المستخدم مستخدم من قبل', 'This user name is taken'], language);
  account.userName = name;
  return done(['تغيّر اسم المستخدم', 'Your user name has changed'], language);
}

function changeEmail(ask: Ask) {
  const account = ask.donor(ask.body.DonorId);
  const language = ask.language('languageId');
  const address = textOf(ask.body.NewEmail);
  if (!/^\S+@\S+\.\S+$/.test(address))
    return wrong(['البريد الإلكتروني غير صحيح', 'The e-mail address is not valid'], language);
  account.email = address;
  return done(['أرسلنا رسالة تأكيد إلى بريدك', 'We have sent you a message to confirm the address'], language);
}

function changePhone(ask: Ask) {
  const account = ask.donor(ask.text('donorId'));
  const [mobile, callingCode] = [digits(ask.text('mobileNew')), digits(ask.text('countryCode'))];
  // The code is tried for the calling code and the new number joined together, so 20 and 100 are
  // looked up as 20100. Whatever stores the codes has to join them in the same order. The account
  // changes only after the code has been accepted.
  if (!ask.state.codes.use(callingCode + mobile, ask.text('userActivationCode'))) return { Succeed: false };
  Object.assign(account, { mobile, callingCode });
  return { Succeed: true };
}

/** Registers a shared link; links that are opened earn the donor points. */
function share(ask: Ask) {
  const link = textOf(ask.body.ShareLink);
  // One number goes into both links and into the response, so the Arabic and the English link
  // count as the same share.
  const id = ask.state.nextId();
  // The number is added as a parameter s, after & when the link already has a question mark and
  // after ? when it has none: x?a=1 becomes x?a=1&s=5. Without a link, it points to the start page
  // in the given language; only then do the two links differ.
  const tracked = (language: Language) =>
    link ? `${link}${link.includes('?') ? '&' : '?'}s=${id}` : `@/${language}/?s=${id}`;
  return {
    SocialShareLinkInstanceID: id,
    ShareLink: tracked('ar'),
    ShareLinkEn: tracked('en'),
    ShareMessage: textOf(ask.body.TitleAr),
  };
}

export const profileRoutes: Routes = {
  'GET api/Account/GetCompactDonorProfileData': profile,
  'GET api/Account/GetGeneralDonorPaymentsByDate': history,
  'GET api/Account/GetDonorProfileLatestReports': reports,
  'GET api/Account/GetAnnualReportURL': ask => {
    const { donorId } = ask.donor(ask.text('donorID'));
    const language = ask.language('languageId');
    // The donor's number is put into the address in sealed form, not in the clear.
    return { Success: true, Data: `@/${language}/annualreport?auth=${sealId(ask.state.ciphers, donorId)}` };
  },
  'GET api/Account/GetDonorPhone': ask => ({ Data: { Phone: ask.donor(ask.text('id')).mobile } }),
  'GET api/Account/GetDonorTavrinDetails': ask => {
    const { donorId } = ask.donor(ask.text('DonorId'));
    // Each payment adds 15 points to a fixed 240, so two payments make 270. Season, remaining days
    // and rank are constants.
    const points = ask.state.payments.of(donorId).length * 15;
    return { Data: { DonorPoints: 240 + points, SeasonNumber: 7, SeasonRemainingDays: 34, DonorRank: 128 } };
  },
  'POST api/Account/EditDonorProfile': editProfile,
  'POST api/Account/ChangePasswordNew': changePassword,
  'POST api/Account/ChangeDonorUserName': changeUserName,
  'POST api/Account/ChangeDonorEmail': changeEmail,
  'POST api/donor/verifyemail': ask => done(['البريد صحيح', 'The address is valid'], languageOf(ask.body.languageId)),
  'POST api/Account/ResendVerificationEmail': ask =>
    done(['أرسلنا الرسالة', 'The message is on its way'], ask.language('languageId')),
  'GET api/Account/SaveNewMobile': changePhone,
  'POST api/account/DeactivateDonor': ask => {
    // The account is looked up first, because remove takes the account itself and not its number.
    ask.state.accounts.remove(ask.donor(ask.text('DonorId')));
    return { Success: true };
  },
  'POST api/Account/PostItemShareInfo': share,
  'GET api/MobileDevice/GatOtherApps': ask => ({ Data: otherApps(ask.language('languageId')) }),
  // Each installation gets a number, by which it is known from then on.
  'POST api/moneybox/RevisedUpdateDeviceToken': ask => ({
    Success: true,
    Data: Number(ask.body.DeviceID) || ask.state.nextId(),
  }),
};
