import { randomInt } from 'node:crypto';
import { type Ask, type Fields, Refusal, type Routes, textOf } from '../ask.ts';
import { refusalBody } from '../faults.ts';
import { sealId } from '../identity.ts';
import { type Both, type Language, languageOf, say } from '../language.ts';
import { type Account, digits } from '../state/accounts.ts';

const REASONS = {
  credentials: ['اسم المستخدم أو كلمة المرور غير صحيحة', 'The user name or the password is wrong'],
  code: ['رمز التحقق غير صحيح', 'The code is not correct'],
  captcha: ['تعذر التحقق من أنك لست برنامجًا آليًا', 'We could not make sure that you are not a robot'],
  phone: ['رقم الهاتف غير صحيح', 'The phone number is not valid'],
  email: ['البريد الإلكتروني غير صحيح', 'The e-mail address is not valid'],
  name: ['اسم المستخدم مستخدم من قبل', 'This user name is taken'],
  unknown: ['لم نجد حسابًا بهذه البيانات', 'We found no account with these details'],
} satisfies Record<string, Both>;

const refuse = (reason: keyof typeof REASONS, language: Language) => refusalBody(say(REASONS[reason], language));

/** What a sign-in hands out. */
const session = (ask: Ask, account: Account) => ({
  Token: ask.state.accounts.tokenFor(account),
  DonorId: account.donorId,
  FullName: account.fullName,
  UserName: account.userName,
  DonorPhoto: account.photo,
});

function signIn(ask: Ask) {
  const account = ask.state.accounts.byUserName(textOf(ask.body.username));
  if (!account?.password || account.password !== ask.body.password)
    return refuse('credentials', languageOf(ask.body.languageId));
  return { IsSuccess: true, Data: session(ask, account), Message: '' };
}

const isCodeRight = (ask: Ask) =>
  ask.state.codes.use(ask.text('countryCode') + digits(ask.text('mobile')), ask.text('userActivationCode'));

function signInByPhone(ask: Ask) {
  if (!isCodeRight(ask)) return { ...refuse('code', ask.language('languageId')), MobileAccounts: [] };
  const accounts = ask.state.accounts.byPhone(ask.text('countryCode') + digits(ask.text('mobile')));
  return { Succeed: true, Message: '', MobileAccounts: accounts.map(account => session(ask, account)) };
}

const checkCode = (ask: Ask) =>
  isCodeRight(ask) ? { Succeed: true, Message: '' } : refuse('code', ask.language('languageId'));

/** A code by SMS or e-mail; the number or address comes encrypted. */
function sendCode(field: 'Mobile' | 'Email') {
  return (ask: Ask) => {
    const language = languageOf(ask.body.LanguageId);
    const fail = (reason: keyof typeof REASONS) => new Refusal(400, say(REASONS[reason], language));
    const plain = ask.state.ciphers.decryptFunc(textOf(ask.body[field])) ?? '';
    if (!textOf(ask.body.CaptchaResponse)) throw fail('captcha');
    if (field === 'Mobile' && digits(plain).length < 8) throw fail('phone');
    if (field === 'Email' && !plain.includes('@')) throw fail('email');
    ask.state.codes.send(plain);
    return { Success: true, ErrorMessage: '' };
  };
}

/** Calling code of the charity's country. */
const HOME = '974';

/** Registers a donor, or signs in one whom a social account already names. */
function createUser(ask: Ask) {
  const { accounts } = ask.state;
  const body = ask.body;
  const externalId = textOf(body.ExternalOrganizationId);
  const known = externalId && accounts.byExternalId(externalId);
  if (known) return { Succeed: true, Message: '', ...session(ask, known) };
  const userName = textOf(body.Username);
  if (userName && accounts.byUserName(userName)) return refuse('name', languageOf(body.LanguageId));
  const mobile = digits(textOf(body.Mobile));
  // A social account comes without its calling code, which then stays with the number.
  const callingCode = digits(textOf(body.CountryCode)) || (mobile.startsWith(HOME) ? HOME : '');
  const account = accounts.add({
    ...(userName && { userName }),
    password: textOf(body.Password),
    fullName: [textOf(body.Fname), textOf(body.Lname)].filter(Boolean).join(' '),
    email: textOf(body.Email),
    callingCode,
    mobile: digits(mobile.slice(callingCode.length)),
    countryId: Number(body.CountryId) || 0,
    externalId: externalId || undefined,
  });
  return { Succeed: true, Message: '', ...session(ask, account) };
}

function completeData(ask: Ask) {
  const { FullName, Email, Phone, PhoneCountryCode, CountryId, userActivationCode, DonorId } = ask.body;
  const account = ask.donor(DonorId);
  if (Phone && !ask.state.codes.use(`${PhoneCountryCode}${Phone}`, userActivationCode))
    return refuse('code', languageOf(ask.body.LangId));
  const changes: Fields = {
    fullName: FullName,
    email: Email,
    mobile: Phone,
    callingCode: PhoneCountryCode,
    countryId: CountryId,
  };
  Object.assign(account, Object.fromEntries(Object.entries(changes).filter(([, value]) => value)));
  return { Success: true };
}

const same = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/** Sends what a donor has forgotten, if all that they still know belongs to one account. */
function recover(ask: Ask) {
  const language = ask.language('languageId');
  const { accounts, messages } = ask.state;
  const [mobile, email, userName, password] = ['Mobile', 'Email', 'UserName', 'Password'].map(field =>
    textOf(ask.body[field]),
  );
  const phone = digits(textOf(ask.body.CountryCode)) + digits(mobile);
  const account = accounts.find(
    each =>
      (!mobile || each.callingCode + each.mobile === phone) &&
      (!email || same(each.email, email)) &&
      (!userName || same(each.userName, userName)) &&
      (!password || each.password === password),
  );
  if (!account || !(mobile || email)) return refuse('unknown', language);
  // Who has only forgotten the user name keeps the password.
  const fresh = ask.body.Type === 1 ? {} : { password: `Halvera-${randomInt(1000, 10_000)}` };
  Object.assign(account, fresh);
  messages.push({ to: email || `+${phone}`, userName: account.userName, ...fresh });
  return {
    Success: true,
    Message: say(['أرسلنا إليك بيانات الدخول', 'We have sent you your sign-in details'], language),
  };
}

export const accessRoutes: Routes = {
  'POST api/Account/UserNameLoginNew': signIn,
  'GET api/Account/MobileLoginVerification': signInByPhone,
  'GET api/Account/MobileLoginOTP': checkCode,
  'POST api/Account/SendMobileActivationCode': sendCode('Mobile'),
  'POST api/Account/SendEmailActivationCode': sendCode('Email'),
  'POST api/Account/CreateUser': createUser,
  'POST api/Account/CheckExistingSocialAccount': ask => ({
    IsSuccess: Boolean(ask.state.accounts.byExternalId(String(ask.body.ExternalOrganizationId))),
  }),
  'GET api/account/IsExistingHVUser': ask => Boolean(ask.state.accounts.byUserName(ask.text('UserName'))),
  'POST api/Account/DonorCompleteData': completeData,
  'POST api/Account/RecoverAccount': recover,
  'GET api/Account/EncryptDonor': ask => {
    const { settings, ciphers } = ask.state;
    return sealId(ciphers, ask.donorOrGuest(ask.text('id'))?.donorId ?? settings.guestDonorId);
  },
};
