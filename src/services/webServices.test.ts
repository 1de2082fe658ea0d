import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { Http, HttpRequest } from '../platform/http';
import { createCiphers } from './ciphers';
import { createTrustedServices } from './handshake';
import { refusalIn, refused } from './refused';
import type { SessionValues } from './session';
import { sha256Hex } from './signing';
import { createWebServices, type ServiceError, shakeHands } from './webServices';

const settings = {
  serviceUrl: 'https://service.test/',
  timeLabel: 'label',
  requestIdTemplate: 'xxxx7xxxxxxx4xxxyxxxxxxxx2xxxxxx',
  guestDonorId: '900001',
};
const ciphers = createCiphers({ aesKey: '0f'.repeat(16), aesIv: '1e'.repeat(16), ctrStart: 5 });
const device = {
  isRTL: false,
  os: 'android' as const,
  version: '7.2',
  model: 'Pixel',
  getUniqueId: async () => 'unique',
};
const HANDSHAKE = { Segment: 'one', Pass: 'two', Key: 'three' };
const GUEST: SessionValues = { ...HANDSHAKE, tempDonorId: 55 };
const DONOR: SessionValues = { ...HANDSHAKE, donorId: 4711, token: 'bearer' };

let values: SessionValues;
const session = {
  read: () => values,
  change: vi.fn((prop: keyof typeof HANDSHAKE, value: string) => {
    values = { ...values, [prop]: value };
  }),
  forgetGuest: vi.fn(async () => {}),
  end: vi.fn(() => {
    values = { ...values, token: null, hasEnded: true };
  }),
};

const reply = (status: number, text: string) => async () => ({ status, text: async () => text });
const http = vi.fn<Http>();
const pause = vi.fn(async () => {});
const clock = () => Date.UTC(2027, 0, 1);
const parts = { http, device, session, settings, ciphers, clock, random: Math.random, pause };
const services = createWebServices(parts);

const sent = (call = 0) => {
  const [address, request] = http.mock.calls[call] ?? [];
  return { ...(request as HttpRequest), address: address?.replace(settings.serviceUrl, '') };
};

beforeEach(() => {
  vi.clearAllMocks();
  values = DONOR;
  http.mockImplementation(reply(200, '{}'));
});

test('addresses go out as the service knows them, every value encoded', async () => {
  const cases: [SessionValues, () => Promise<unknown>, string][] = [
    [GUEST, () => services.GetDonorBasket(), 'api/DonorBasket/GetDonorBasket?DonorId=null'],
    [GUEST, () => services.GetUnregisteredDonorBasket(), 'api/Basket/GetUnregisteredDonorBasket?TempDonorId=55'],
    [GUEST, () => services.EncryptDonor(), 'api/Account/EncryptDonor?id=900001'],
    [DONOR, () => services.EncryptDonor(), 'api/Account/EncryptDonor?id=4711'],
    [GUEST, () => services.GetAnnualReportURL(), 'api/Account/GetAnnualReportURL?donorID=0&languageId=2'],
    [DONOR, () => services.CheckNewAds(), 'api/Donation/AdsPopUp?languageId=2'],
    [DONOR, () => services.DeleteFromBasket(',1,2'), 'api/Basket/Delete?donorId=4711&MobileDBId=0&ListIds=,1,2'],
    [
      DONOR,
      () => services.GetDonationPackageAddOns(0),
      'api/donation/GetDonationPackageAddOns?DonationPackageId=294&LangId=2',
    ],
    [
      DONOR,
      () => services.GetDonationDetails(7, 4, true, 613),
      'api/Donation/GetDonationDetails?itemId=7&itemTypeId=4&isProject=true&countryId=613&campaignId=0&CAID=undefined&tafjId=null&languageId=2',
    ],
    [
      DONOR,
      () => services.getGeneralDonationSearchTabs('50% & more#+\ud800', null),
      'api/generalsearch/GeneralDonationSearchTabs?txtSearch=50%25%20%26%20more%23%2B%EF%BF%BD&langId=2&CountryId=null',
    ],
    [
      DONOR,
      () => services.GetDonorPrivateProjects(1),
      'api/Account/GetDonorPrivateProjects?donorId=4711&languageId=2&currencyId=1&pageNumber=1&resultsPerPage=20&projectStatus=-1&orderBy=desc&search=',
    ],
    [
      DONOR,
      () => services.GetSeasonalCampaignProducts({ campaignId: 9, countryId: null, sortOrder: 0, searchText: '' }),
      'api/seasonal/getproducts?campaignId=9&languageId=2&categoryId=null&countryId=null&sortOrder=0',
    ],
    [
      DONOR,
      () => services.GetProjectSeasonalAdahyFilters(2, 613, 'sheep', 400),
      'api/Donation/GetProjectSeasonalAdahyFilters?countryId=0&typename=sheep&price=0&selectedPrice=400&appVersion=7.2',
    ],
    [
      DONOR,
      () => services.UpdateUnknownGifts(4711, '00974', 'none'),
      'api/Gift/UpdateUnknownGifts?donorId=4711&countryCode=974&mobile=NaN&languageId=2',
    ],
  ];
  for (const [index, [who, call, address]] of cases.entries()) {
    values = who;
    await call();
    expect(sent(index).address).toBe(address);
  }
});

test('every request proves itself and names device and donor', async () => {
  await services.GetDonorBasket();
  await services.GetDonorBasket();
  const [first, second] = [sent(0).headers, sent(1).headers];
  const token = sha256Hex(`one,two,label${Date.UTC(2027, 0, 1) / 60_000}`);
  expect(first).toEqual({
    'Content-Type': 'application/json',
    Accept: 'application/json',
    'Cache-Control': 'no-cache',
    Auth: expect.stringMatching(new RegExp(`^${token}[0-9a-f]{32}$`)),
    Key: 'three',
    KTH: sha256Hex(first?.Auth?.slice(64) ?? ''),
    Authorization: 'Bearer bearer',
    CTH: '',
    DeviceId: 'Pixel',
    DeviceUniqueId: 'unique',
    'User-Agent': 'Halvera/android/7.2',
    EncryptedCheckoutId: '',
  });
  expect(second?.Auth).not.toBe(first?.Auth);
});

test('a request waits for the handshake, and without one fails as any lost request does', async () => {
  let trust = (_isTrusted: boolean) => {};
  const waiting = createWebServices({ ...parts, isTrusted: () => new Promise(resolve => (trust = resolve)) });
  const basket = waiting.GetDonorBasket();
  expect(http).not.toHaveBeenCalled();
  trust(true);
  expect(await basket).toEqual({});

  const refused = createWebServices({ ...parts, isTrusted: async () => false });
  expect(await refused.GetDonorBasket()).toBeUndefined();
  await expect(refused.ShowAppFeature()).rejects.toThrow('handshake');
  expect(http).toHaveBeenCalledTimes(1);
});

test('the few methods with headers of their own', async () => {
  values = GUEST;
  await services.PayByCreditCard('signed order');
  expect(sent(0)).toMatchObject({ body: '{}', headers: { CTH: 'signed order', Authorization: 'Bearer null' } });
  await services.getDonationInvoice('ab+c/d=', true);
  expect(sent(1).headers?.EncryptedCheckoutId).toBe('1');
  await services.getDonationInvoice(8);
  expect(sent(2).headers?.EncryptedCheckoutId).toBe('0');
  await services.MergeDonorBasket(55, 4711, 'new token');
  expect(sent(3).headers?.Authorization).toBe('Bearer new token');
});

test('a payment is sent once, whatever comes of it', async () => {
  http.mockRejectedValue(new TypeError('Network request failed'));
  expect(await services.PayByCreditCard('signed order')).toBeUndefined();
  expect(http).toHaveBeenCalledTimes(1);
});

test('what only reads may go out again when a connection breaks, and nothing else', async () => {
  await services.GetDonorBasket();
  expect(sent(0).isRepeatable).toBe(true);
  const orders = [
    () => services.PayByCreditCard('signed order'),
    () => services.DonorRequestAgent('M', 51.5, 25.3),
    () => services.DeleteFromBasket(7),
    () => services.SendMobileVerification('97433123456'),
  ];
  for (const order of orders) await order();
  for (const index of orders.keys()) expect(sent(index + 1).isRepeatable).toBeFalsy();
});

const NO = { IsSuccess: false, Success: false, Succeed: false, Result: false, success: false };

test.each([
  ['a bank that says why', 401, '{"success":"false","message":"Expired"}', { ...NO, message: 'Expired' }],
  ['the service', 400, '{"Message":"Expired"}', { ...NO, message: 'Expired' }],
  ['the service in an ordinary answer', 200, '{"success":"False","Message":"No"}', { success: false, message: 'No' }],
  ['something on the way', 413, '<html>Too large</html>', undefined],
  ['nobody in particular', 400, '', undefined],
  ['a failure', 502, '{"message":"Bad gateway"}', undefined],
])('a card payment that is turned down by %s', async (_whom, status, text, heard) => {
  http.mockImplementationOnce(reply(status, text));
  const answer = await services.PayByCreditCard('signed order');
  if (heard) expect(answer).toMatchObject(heard);
  else expect(answer).toBeUndefined();
});

type Method = (...args: object[]) => Promise<{ data?: unknown } | undefined>;
const anything = Array<object>(14).fill({ requestData: {} });

/** What may be sent only once. */
async function orders(): Promise<[name: string, order: Method][]> {
  const methods = Object.entries(services).filter((row): row is [string, Method] => typeof row[1] === 'function');
  const found: [string, Method][] = [];
  for (const row of methods) {
    http.mockClear();
    await row[1](...anything);
    if (sent().isRepeatable === false) found.push(row);
  }
  return found;
}

/** The words of a refusal, or that it has none; nothing where nobody has refused. */
function noIn(answer: { data?: unknown } | undefined): unknown {
  const said = Object(answer?.data ?? answer);
  return said.Message || said.ErrorMessage || (refused(said) ? 'without a word' : undefined);
}

test('each order knows a no however the service writes it, and takes an empty refusal for none', async () => {
  const all = await orders();
  expect(all.length).toBeGreaterThan(50);
  for (const [status, text, no] of [
    [400, '{"Message":"Too late"}', 'Too late'],
    [400, '{"ErrorMessage":"Too late"}', 'Too late'],
    [400, '{"Succeed":"False"}', 'without a word'],
    [200, '{"Success":"False","ErrorMessage":"Too late"}', 'Too late'],
    [200, '{"Success":"True"}', undefined],
    [400, '{}', undefined],
    [429, '', undefined],
    [429, '{"statusCode":429,"Message":""}', undefined],
    [403, '<html>Forbidden</html>', undefined],
  ] as const) {
    http.mockImplementation(reply(status, text));
    const hear = ([name, order]: [string, Method]) =>
      order(...anything)
        .catch(error => refusalIn(error) ?? error)
        .then(answer => [name, noIn(answer)]);
    expect(Object.fromEntries(await Promise.all(all.map(hear)))).toEqual(
      Object.fromEntries(all.map(([name]) => [name, no])),
    );
  }
});

test.each([
  ['right', 0, 0],
  ['45 seconds slow', 45_000, 1500],
  ['an hour fast', -3_600_000, 1500],
])('the service tells the time to a phone whose clock is %s', async (_clock, ahead, tolerance) => {
  let phone = Date.UTC(2027, 0, 1) + 300;
  const app = createWebServices({ ...parts, clock: () => phone });
  http.mockImplementation(async () => {
    phone += 100;
    const headers = new Headers({ date: new Date(phone + ahead).toUTCString() });
    phone += 100;
    return { status: 200, headers, text: async () => '{}' };
  });
  await app.GetDonorBasket();
  const difference = (app.now() ?? 0) - phone - ahead;
  expect(difference).toBeGreaterThanOrEqual(0);
  expect(difference).toBeLessThanOrEqual(tolerance);
});

test('a clock that is set while an answer is on its way leaves the time open until the next one', async () => {
  const service = Date.UTC(2027, 0, 1);
  let off = 0;
  const app = createWebServices({ ...parts, clock: () => service + off });
  http.mockImplementation(async () => {
    off = 3_600_000;
    return { status: 200, headers: new Headers({ date: new Date(service).toUTCString() }), text: async () => '{}' };
  });
  await app.GetDonorBasket();
  expect(app.now()).toBeUndefined();
  await app.GetDonorBasket();
  expect(app.now()).toBeLessThan(service + 2000);
});

test.each([85_000, -85_000, 3_600_000])(
  'a phone whose clock is %d ms off passes the handshake, and signs by the service’s time, even once it is set right',
  async wrong => {
    let off = wrong;
    let service = Date.UTC(2027, 0, 1) + 30_000;
    const minute = () => Math.floor(service / 60_000);
    const own = { ...parts, clock: () => service + off };
    const app = createWebServices(own);
    const Data = ciphers.encryptString('one,two,AppKey=three,more');
    http.mockImplementation(async (_address, { headers: { Auth = '', KTH } }) => {
      const proof = sha256Hex(`${KTH ? 'one,two,' : ''}label${minute()}`);
      const headers = new Headers({ date: new Date(service).toUTCString() });
      return { status: Auth.startsWith(proof) ? 200 : 401, headers, text: async () => JSON.stringify({ Data }) };
    });
    expect(app.now()).toBeUndefined();
    expect(await shakeHands(app, own)).toBe(true);
    for (const _minute of Array(3)) {
      expect(await app.GetDonorBasket()).toEqual({ Data });
      service += 55_000;
    }
    expect(http).toHaveBeenCalledTimes(5);
    off = 0;
    expect(await app.GetDonorBasket()).toEqual({ Data });
    off = wrong;
    expect(await app.GetDonationIconDetails(1)).toEqual({ Data });
  },
);

test('the client tells how its last request fared', async () => {
  const app = createWebServices(parts);
  const html = '<html>Sign in to this network</html>';
  expect(app.contact()).toBe('untrusted');
  for (const [answer, contact] of [
    [reply(200, '[]'), 'answered'],
    [reply(500, html), 'answered'],
    [reply(200, html), 'silent'],
    [() => Promise.reject(new TypeError('Network request failed')), 'silent'],
  ] as const) {
    http.mockImplementationOnce(answer);
    await app.GetDonorBasket();
    expect(app.contact()).toBe(contact);
  }
  // A wrong clock is refused there, or loses the connection.
  http.mockImplementationOnce(reply(401, ''));
  expect(await shakeHands(app, parts)).toBe(false);
  expect(app.contact()).toBe('untrusted');
});

test('a handshake that met with silence is not repeated at once, however long that has lasted', async () => {
  let time = parts.clock();
  http.mockImplementation(async () => {
    time += 60_000;
    throw new Error('The service does not answer');
  });
  const phone = { ...parts, clock: () => time };
  expect(await shakeHands(createWebServices(phone), phone)).toBe(false);
  expect(http).toHaveBeenCalledTimes(1);
});

test('a session that has ended is found out by one series of questions, and whoever was refused hears why', async () => {
  http.mockImplementation(reply(401, ''));
  const late = vi.fn(() => services.GetDonorMirel());
  pause.mockImplementationOnce(async () => void late());
  await Promise.all([services.GetDonorBasket(), services.GetDonationHistory()]);
  await late.mock.results[0]?.value;
  expect(pause.mock.calls).toEqual(Array(4).fill([1000]));
  expect([http.mock.calls.length, session.end.mock.calls.length, services.contact()]).toEqual([8, 1, 'signedOut']);
  await services.GetDonorBasket();
  expect([http.mock.calls.length, session.end.mock.calls.length, services.contact()]).toEqual([9, 1, 'signedOut']);
  // A press deserves an answer each time.
  await services.PayByCreditCard('order');
  expect([http.mock.calls.length, session.end.mock.calls.length, services.contact()]).toEqual([10, 2, 'signedOut']);
});

test.each<[string, then: () => unknown, asked: number]>([
  ['knows them again', () => http.mockImplementation(reply(200, '{}')), 2],
  ['fails', () => http.mockImplementation(reply(503, '')), 2],
  ['is silent', () => http.mockRejectedValue(new TypeError('Network request failed')), 2],
  ['hears no more of them: they have signed out', () => Object.assign(values, { token: null, donorId: null }), 1],
])('a service that refuses a donor for a moment, and then %s, ends no session', async (_what, then, asked) => {
  values = { ...DONOR };
  http.mockImplementation(reply(401, ''));
  pause.mockImplementationOnce(async () => void then());
  await services.GetDonorBasket();
  expect([http.mock.calls.length - 1, session.end.mock.calls.length]).toEqual([asked, 0]);
});

test('no other refusal ends a session: not one that the phone’s clock has caused, nor one of the session before', async () => {
  values = DONOR;
  http.mockImplementationOnce(reply(401, ''));
  await services.GetDonorBasket();
  expect([http.mock.calls.length, services.contact()]).toEqual([2, 'answered']);

  http.mockImplementation(async () => {
    values = { ...DONOR, token: 'newer' };
    return { status: 401, text: async () => '' };
  });
  await services.GetDonorBasket();
  expect([http.mock.calls.length, services.contact()]).toEqual([3, 'answered']);
  expect(session.end).not.toHaveBeenCalled();
});

describe('a refusal with status 401', () => {
  const HANDSHAKE_PATH = 'mobiledevice/Getappinfo';
  /** The app after its start, and what the service knows by now. */
  async function openApp() {
    const known = { key: 'three', isOpen: true, donor: 'bearer' };
    http.mockImplementation(async (address, { headers: { Key, Authorization } }) => {
      const isHandshake = address.includes(HANDSHAKE_PATH);
      const isSigned = Key === known.key && Authorization === `Bearer ${known.donor}`;
      const Data = ciphers.encryptString(`one,two,AppKey=${known.key},more`);
      return reply(known.isOpen && (isHandshake || isSigned) ? 200 : 401, JSON.stringify({ Data }))();
    });
    const { webServices: app, performHandshake } = createTrustedServices(parts, () => new Promise(() => {}));
    await performHandshake();
    http.mockClear();
    const asked = (path: string) => http.mock.calls.filter(([address]) => address.includes(path)).length;
    return { app, known, asked };
  }

  test.each([DONOR, { ...GUEST, token: null }])(
    'is answered by a new handshake where the service has other values by now; what pays goes out once (%j)',
    async who => {
      values = who;
      const { app, known, asked } = await openApp();
      Object.assign(known, { key: 'four', donor: who.token });
      expect(await Promise.all([app.GetDonorBasket(), app.GetDonationHistory()])).toEqual([
        { Data: expect.anything() },
        { Data: expect.anything() },
      ]);
      expect([asked('GetDonorBasket'), asked(HANDSHAKE_PATH)]).toEqual([2, 1]);

      known.key = 'five';
      await app.PayByCreditCard('order');
      expect(asked('PayByCreditCard')).toBe(1);
      expect(await app.PayByCreditCard('order')).toEqual({ Data: expect.anything() });
      expect(session.end).not.toHaveBeenCalled();
    },
  );

  test('to everybody, the handshake included, ends no session, and passes', async () => {
    const { app, known } = await openApp();
    known.isOpen = false;
    expect(await Promise.all([app.GetDonorBasket(), app.GetDonationHistory()])).toEqual([undefined, undefined]);
    await app.PayByCreditCard('order');
    known.isOpen = true;
    expect(await app.GetDonorBasket()).toEqual({ Data: expect.anything() });
    expect(session.end).not.toHaveBeenCalled();
  });

  test('to this donor alone ends the session', async () => {
    const { app, known } = await openApp();
    known.donor = 'another';
    await Promise.all([app.GetDonorBasket(), app.GetDonationHistory()]);
    expect([session.end.mock.calls.length, app.contact()]).toEqual([1, 'signedOut']);
  });
});

test.each([
  ['a donor who has left counts for nobody', DONOR, { ...DONOR, donorId: 5 }, undefined],
  ['a donor who has signed in again is theirs', DONOR, { ...DONOR, donorId: '4711', token: 'newer' }, []],
  ['a guest who has signed in meanwhile is theirs', GUEST, DONOR, []],
])('an answer to %s', async (_whom, asking, now, heard) => {
  values = asking;
  http.mockImplementationOnce(async () => {
    values = now;
    return { status: 200, text: async () => '[]' };
  });
  expect(await services.GetDonorBasket()).toEqual(heard);
});

test('the guest id is forgotten only when its basket has been merged', async () => {
  for (const [status, text] of [
    [401, ''],
    [500, ''],
    [200, '{"Result":false}'],
    [200, 'false'],
  ] as const) {
    http.mockImplementationOnce(reply(status, text));
    await services.MergeDonorBasket(55, 4711);
  }
  expect(session.forgetGuest).not.toHaveBeenCalled();
  expect(await services.MergeDonorBasket(55, 4711)).toEqual({ status: 200, data: {} });
  expect(session.forgetGuest).toHaveBeenCalledTimes(1);
});

test('bodies: the record as given, fields of the client, encrypted fields, nothing for what is missing', async () => {
  const line = { IsIOS: 'false', ItemId: 7, PaidThroughId: 3, IsNew: '0', CampaignId: 0, DonorId: 0, Count: 1 };
  await services.InsertWithValidationOrUnregisteredDonor(1, line);
  expect(sent(0)).toMatchObject({ address: 'api/Basket/InsertForUnregisteredDonor', body: JSON.stringify(line) });
  await services.GetMobileActivationCode({ mobile: '97433123456', captchaToken: 'captcha' });
  expect(JSON.parse(sent(1).body as string)).toEqual({
    Mobile: ciphers.encryptString('97433123456'),
    CaptchaResponse: 'captcha',
    LanguageId: '2',
    isIOS: 'false',
    appId: 1,
  });
  await services.UpdateDonorData({});
  expect(sent(2)).toMatchObject({ address: 'api/Account/CompleteNewDonorData?donorId=0&languageId=2', body: '{}' });
  await services.DeactivateDonor();
  expect(sent(3).body).toBe('');
});

test('a cause that is not there is another matter than no answer', async () => {
  const ask = () => services.GetDonationDetails(7, 4, true, 613);
  http.mockImplementationOnce(reply(404, '{"Success":false,"Message":"No such donation"}'));
  expect(await ask()).toBeNull();
  for (const status of [401, 500]) {
    http.mockImplementationOnce(reply(status, '{"Message":"Not now"}'));
    expect(await ask()).toBeUndefined();
  }
});

test('sums are numbers and wishes yes or no in whatever form they come, and a cause of which nothing remains is complete', async () => {
  http.mockImplementationOnce(reply(200, '[{"TotalAmount":"10","Name":"10","SMSOptIn":"False","Id":"7"}]'));
  expect(await services.GetDonationPackageAddOns(294)).toEqual([
    { TotalAmount: 10, Name: '10', SMSOptIn: false, Id: '7' },
  ]);
  http.mockImplementationOnce(reply(200, '{"Amount":"1000.50","RemainingAmount":null,"TotalCost":null}'));
  expect(await services.GetDonationDetails(7, 4, true, 613)).toEqual({ Amount: 1000.5, RemainingAmount: 0 });
});

test('a refusal in an ordinary answer is none to a question, and a missing list is empty', async () => {
  const refusal = { IsSuccess: false, Success: false, Data: null, Message: 'Not now' };
  const said = { IsSuccess: false, Success: false, Message: 'Not now' };
  for (const [ask, answer, expected] of [
    [() => services.GetDonorProfileDataFull(), refusal, undefined],
    [() => services.GetDonationSubClassifications(7), refusal, undefined],
    [() => services.GetThankyouForYourSupport().catch(() => 'failed'), refusal, 'failed'],
    [() => services.GetDonationDetails(7, 4, true, 613), refusal, undefined],
    [() => services.GetAssistanceCasesByArea(4), refusal, undefined],
    [() => services.GetAssistanceCasesByArea(4), { Data: null }, { Data: [] }],
    [() => services.GetDonorPrivateProjects(1), { Data: [null] }, { Data: [] }],
    // Here the no is what the caller asks for.
    [() => services.PayOnlyByCreditCard(7), refusal, said],
    [() => services.usernameLogin('amal', 'wrong'), refusal, said],
    [() => services.DeleteFromBasket(7), refusal, said],
  ] as const) {
    http.mockImplementationOnce(reply(200, JSON.stringify(answer)));
    expect(await ask()).toEqual(expected);
  }
});

test('a failure reaches the caller in the way of its method', async () => {
  const refusal = reply(500, '{"Message":"Not now"}');
  http.mockImplementation(refusal);
  expect(await services.GetDonorBasket()).toBeUndefined();
  await expect(services.GetDonorFourDigitCredit()).rejects.toMatchObject({
    response: { status: 500, data: { Message: 'Not now' } },
  } satisfies Partial<ServiceError>);
  await expect(services.verifyUserEmailAPI('a@b.c')).rejects.toEqual({ Message: 'Not now' });
  await expect(services.EditMirelCampaign({}, ...texts('u', '1', 'n', 'd'))).rejects.toEqual({
    status: 500,
    data: { Message: 'Not now' },
  });

  const offline = new TypeError('Network request failed');
  http.mockRejectedValue(offline);
  expect(await services.GetDonorBasket()).toBeUndefined();
  await expect(services.GetDonorFourDigitCredit()).rejects.toBe(offline);
  await expect(services.verifyUserEmailAPI('a@b.c')).rejects.toBe(offline);

  http.mockImplementation(reply(200, '<html>Sign in to this network</html>'));
  expect(await services.GetDonorBasket()).toBeUndefined();
  await expect(services.GetDonorFourDigitCredit()).rejects.toThrow();
});

const texts = (...data: [string, string, string, string]) =>
  data.map(text => ({ name: 'any', data: text })) as [TextPart, TextPart, TextPart, TextPart];
type TextPart = { name: string; data: string };

test('forms: named parts in order, the picture only when there is one, the boundary left to the platform', async () => {
  const [userName, fullName, address] = texts('amal', 'Amal', '', '');
  const photo = { name: 'File', filename: 'me.png', type: 'image/png', data: btoa('pixels') };
  await services.ProfileChangeData(fullName, address, photo, userName, true);
  const { body, headers } = sent(0);
  const form = [...(body as FormData).entries()];
  expect(form.map(([name]) => name)).toEqual(['UserName', 'FullName', 'Address', 'EmailOptIn', 'File']);
  const file = (body as FormData).get('File') as File;
  expect([file.name, file.type, await file.text()]).toEqual(['me.png', 'image/png', 'pixels']);
  expect(Object.keys(headers ?? {})).toEqual(['Authorization', 'Auth', 'Key', 'KTH', 'Accept']);

  await services.CreateMirelCampaign('', 3, 613, 1240, 'Mother', 'A well', '', {});
  expect([...(sent(1).body as FormData).entries()]).toEqual([
    ['UserName', ''],
    ['TemplateId', '3'],
    ['CountryId', '613'],
    ['AccountTypeId', '1240'],
    ['InNameOf', 'Mother'],
    ['ProjectName', 'A well'],
    ['CampaignDescription', ''],
  ]);
  expect(sent(1).headers).not.toHaveProperty('Content-Type');

  const campaign = [
    'A well',
    'Feast',
    '1 May',
    '1 June',
    4711,
    '33123456',
    '974',
    'Water',
    311,
    50,
    '',
    true,
    '123456',
  ];
  await services.CreateNewPersonalCampaign(...(campaign as Parameters<typeof services.CreateNewPersonalCampaign>));
  expect([...(sent(2).body as FormData).entries()]).toEqual([
    ['CampaignName', 'A well'],
    ['EventName', 'Feast'],
    ['EventDate', '1 May'],
    ['DonorId', '4711'],
    ['DonorMobileNumber', '33123456'],
    ['DonorCountryCode', '974'],
    ['AccountTypeName', 'Water'],
    ['AccountTypeId', '311'],
    ['Amount', '50'],
    ['Description', ''],
    ['IsPublic', 'true'],
    ['ActivationCode', '123456'],
    ['EndDate', '1 June'],
  ]);
});

test('an upload is answered whatever its status, in JSON or in Base64 of JSON', async () => {
  const edit = () => services.EditPersonalCampaign('', '', '', '', 4711, 5, 'نص', true, {}, 12);
  http.mockImplementationOnce(reply(400, '{"IsSuccess":false,"Message":"Too long"}'));
  expect(await edit()).toEqual({ ...NO, Message: 'Too long' });
  http.mockImplementationOnce(reply(200, Buffer.from('{"IsSuccess":true,"Message":"تم"}').toString('base64')));
  expect(await edit()).toEqual({ IsSuccess: true, Message: 'تم' });
  http.mockImplementationOnce(reply(200, 'neither'));
  expect(await edit()).toBeUndefined();
});

test('an edit of the profile that ends in an error is refused where the service says so', async () => {
  const [part] = texts('amal', '', '', '');
  const edit = () => services.ProfileChangeData(part, undefined, undefined, part);
  http.mockImplementationOnce(reply(403, '{"Message":"Not now"}'));
  expect(await edit()).toEqual({ ...NO, Message: 'Not now' });
  http.mockImplementationOnce(reply(500, '{"Success":false,"response":"Not now"}'));
  expect(await edit()).toMatchObject({ ...NO, Message: 'Not now' });
  for (const status of [400, 504]) {
    http.mockImplementationOnce(reply(status, status === 504 ? '{"message":"Timed out"}' : ''));
    expect(await edit()).toBeUndefined();
  }
  http.mockImplementationOnce(reply(200, '{"response":""}'));
  expect(await edit()).toEqual({ response: '' });
});

test('seasonal replies come as one record with a flag', async () => {
  http.mockImplementationOnce(reply(200, '{"IsSuccess":true,"Data":[1]}'));
  expect(await services.GetSeasonalCampaignProducts({ campaignId: 9 })).toEqual({ success: true, data: [1] });
  http.mockImplementationOnce(reply(200, '{"IsSuccess":false,"Message":"Over"}'));
  expect(await services.GetSeasonalCampaignDetails({ campaignId: 9 })).toEqual({
    success: false,
    data: null,
    message: 'Over',
  });
});

test('of two quick card searches only the later one delivers', async () => {
  http.mockImplementation(
    (_address, { signal }) =>
      new Promise((resolve, reject) => {
        const abort = () => reject(new Error('aborted'));
        if (signal?.aborted) abort();
        signal?.addEventListener('abort', abort);
        setTimeout(() => resolve({ status: 200, text: async () => '["card"]' }), 5);
      }),
  );
  const search = () =>
    services.GetGeneralSearchCards(...(Array(22).fill(null) as Parameters<typeof services.GetGeneralSearchCards>));
  expect(await Promise.all([search(), search()])).toEqual([undefined, ['card']]);
});

test('the handshake opens the way for every other request', async () => {
  values = {};
  await expect(services.GetDonorBasket()).rejects.toThrow('handshake');
  expect(http).not.toHaveBeenCalled();

  http.mockImplementationOnce(reply(200, JSON.stringify({ Data: ciphers.encryptString('one,two,AppKey=three,more') })));
  expect(await shakeHands(services, parts)).toBe(true);
  expect(sent(0)).toMatchObject({
    address: 'api/mobiledevice/Getappinfo?appId=1',
    body: undefined,
    headers: { Auth: sha256Hex(`label${Date.UTC(2027, 0, 1) / 60_000}`) },
  });
  expect(sent(0).headers).not.toHaveProperty('Key');
  expect(values).toEqual(HANDSHAKE);
  expect(session.change.mock.calls.map(([prop]) => prop)).toEqual(['Segment', 'Pass', 'Key']);

  values = { ...HANDSHAKE, Key: '' };
  expect(await services.GetDonorBasket()).toEqual({});
});

test.each(['{"Data":"damaged"}', '{}', 'no JSON'])('the handshake answer %s changes nothing', async answer => {
  http.mockImplementationOnce(reply(200, answer));
  expect(await shakeHands(services, parts)).toBe(false);
  expect(session.change).not.toHaveBeenCalled();
});
