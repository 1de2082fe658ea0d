import { beforeAll, beforeEach, describe, expect, test } from 'vitest';
import { createItems } from '../../../../service/data/items';
import { tiles } from '../../../../service/data/tiles';
import { itemCard, itemDetails } from '../../../../service/records/items';
import { tileRecord } from '../../../../service/records/tiles';
import type { FastDonationPackageItem } from '../../../services/records/catalogue';
import type { LatePayments } from '../../../services/records/commitments';
import { act } from '../../../store/run';
import { connectedApp } from '../../../store/serviceStore';
import type { GiftForm } from '../../../store/slices/gift';
import type { Thunk } from '../../../store/store';
import { submitLogin } from '../../account/signIn';
import { orderCollector } from '../../checkout/collectors';
import { overdueDonation } from '../../commitments/overdueMonths';
import { ALL_MONTHS, overdueMonths, type Persons } from '../../commitments/sponsorshipPayments';
import { fetchKafalaty, sponsorshipDonation } from '../../commitments/sponsorships';
import { donationTypes } from '../../common/kinds';
import { restoreSession } from '../../session/session';
import { lookIntoBasket } from '../basket';
import { addOnLine, idsIn } from '../giving';
import { sendOff } from '../sentOrders';
import { causeOf, type ListedItem, type LoadedItem } from '../ways/cause';
import { type Choices, causeDonation } from '../ways/causeDonation';
import { instalmentDonation } from '../ways/instalmentDonation';
import { campaignDonation, selectAll } from '../ways/packages';
import { quickItemDonation } from '../ways/quickItem';
import { sadaqaOnce } from '../ways/sadaqa';
import { createAttempt } from './attempt';
import type { Press } from './insertLine';

const { service, startApp } = connectedApp();
beforeEach(() => service.control.reset());

const stack = ['MainPage', 'DonationDetails', 'AddToBasket'];

/** A phone, and whatever its donor does on it; `later` is another day. */
async function takePhone(kept = {}) {
  let app = await startApp({ stack, kept });
  const lines = () => service.control.state().baskets as { amount: number; basketId: number }[];
  return {
    lines,
    basket: () => lines().map(({ amount }) => amount),
    said: () => app.toasts.splice(0).map(({ title }) => title),
    do: <Result>(action: Thunk<Result>) => app.dispatch(action),
    ids: () => String(Object(app.routes().at(-1)?.params).ids),
    async later() {
      app = await startApp({ stack, kept: Object.fromEntries(app.device) });
      await app.dispatch(restoreSession());
    },
    campaign: async () => (await app.api.CampaignFastDonationDetails({ CampaignId: 701 })) ?? {},
    async sponsored() {
      await app.dispatch(submitLogin('amal', 'Amal-2024!'));
      return (await app.dispatch(fetchKafalaty())) ?? [];
    },
  };
}

type Phone = Awaited<ReturnType<typeof takePhone>>;
type Give = (press: Press, phone: Phone) => Thunk<Promise<unknown>> | Promise<Thunk<Promise<unknown>>>;

const found = (is: (item: ReturnType<typeof createItems>[number]) => boolean) => {
  const item = createItems().find(is);
  if (!item) throw new Error('The service has no such cause');
  return { card: itemCard(item, 'en') as ListedItem, details: itemDetails(item, 'en', 2025) as unknown as LoadedItem };
};
const shared = found(
  ({ isPrivate, paidThroughId, target, paid }) => !isPrivate && paidThroughId === 4 && paid < target,
);
const project = found(({ isPrivate }) => isPrivate);
const child = found(({ paidThroughId, taken }) => paidThroughId === 1 && !taken);

const causes = {
  wellInList: causeOf({ DonationType: donationTypes.contributionProject, item: shared.card }, null),
  wellInCampaign: causeOf(
    { DonationType: donationTypes.contributionProject, item: { ...shared.card, CampaignId: 701 } },
    null,
  ),
  wellOnPage: causeOf({ DonationType: '2' }, shared.details),
  project: causeOf({ DonationType: donationTypes.privateProject, item: project.card }, null),
  childInList: causeOf({ DonationType: donationTypes.sponsorship, item: child.card }, null),
  childInCampaign: causeOf({ DonationType: '7', item: { ...child.card, CampaignId: 701 } }, null),
};

const give =
  (cause: keyof typeof causes, chosen: Partial<Choices>): Give =>
  press => {
    const donation = causeDonation(causes[cause]);
    return donation.give({ ...donation.choices, ...chosen }, press);
  };

const named = (inNameOf: string) => ({ projectName: 'A well', inNameOf, hasAgreed: true });
const cost = Number(project.card.DefaultAmount);
const monthly = Number(child.card.DefaultAmount);

const quick =
  (amount: number): Give =>
  press => {
    const donation = quickItemDonation({ ItemId: shared.card.ItemId, PaidThroughId: 4, IsNew: '0' });
    return donation.give({ ...donation.choices, amount }, press);
  };
const instalments =
  (inNameOf: string): Give =>
  press => {
    const plan = { item: project.card, numberOfMonth: 6, AdvancePayemnt: cost / 5, projectAmount: cost };
    return instalmentDonation(plan).give(named(inNameOf), press);
  };
const sadaqa =
  (amount: number): Give =>
  press =>
    sadaqaOnce(tileRecord(tiles.sadaqa, 'en')).give({ amount, count: 0 }, press);
const toCampaign =
  (of: (items: FastDonationPackageItem[]) => FastDonationPackageItem[]): Give =>
  async (press, { campaign }) => {
    const found = await campaign();
    return campaignDonation(found, of(selectAll(found.FastDonationPackages?.[0] ?? { Title: '' }))).give(
      { amount: 0 },
      press,
    );
  };

const gift = (RecieverMobileNumber: string): GiftForm => ({
  RecieverName: 'Noor',
  RecieverMobileNumber,
  RecieverCountryCode: '974',
  Message: '',
  hideAmountValue: true,
  DonorName: 'Amal',
  DonorMobileNumber: '33654321',
  DonorCountryCode: '974',
});
const meal = addOnLine({ DonationPackageItemId: 2001, Name: 'A meal', TotalAmount: 25, AccountTypeId: 7 }, 25);

const payNow = { payNow: true };

/** Pays for persons whom the donor already sponsors. */
const forSponsored =
  (pay: (people: Persons) => Thunk<Promise<unknown>>): Give =>
  async (_press, { sponsored }) =>
    pay((await sponsored()).filter(person => overdueMonths(person) > 1) as unknown as Persons);
const ahead = (months: number, count: number) =>
  forSponsored(people =>
    sponsorshipDonation('advance', people.slice(0, count) as unknown as Persons, { months }).give({ months }, payNow),
  );
const overdue = (count: number) =>
  forSponsored(([{ Lates }]) => {
    const arrears = Lates?.[0] as LatePayments;
    const months = (arrears.Sub ?? []).map(({ LateDate }) => LateDate).slice(0, count);
    return overdueDonation(arrears, () => {}).give({ months }, payNow);
  });
const allOverdue = (more: readonly object[] = []) =>
  forSponsored(([person]) => {
    const [arrears] = person.Lates ?? [];
    const Lates = [{ ...arrears, Sub: [...(arrears?.Sub ?? []), ...more] }];
    const months = { months: ALL_MONTHS } as const;
    return sponsorshipDonation('arrears', [{ ...person, Lates }] as unknown as Persons, months).give(months, payNow);
  });
const present = forSponsored(([person]) =>
  sponsorshipDonation('gift', [person], { amount: 250 }).give({ amount: 250 }, payNow),
);
const winterClothes =
  (child: number): Give =>
  async (_press, { sponsored }) => {
    const inNeed = (await sponsored()).filter(({ Needs }) => Needs?.[0]?.NeedsDetailsId === 3101);
    const needs = inNeed[child]?.Needs?.slice(0, 1) ?? [];
    return sponsorshipDonation('needs', [inNeed[child]] as unknown as Persons, { needs }).give({ needs }, payNow);
  };

/** What donors give, by what and whom it is for. No two of them are the same. */
const donations: [purpose: string, give: Give, press?: Press][] = [
  ['a well', give('wellInList', { amount: 100 })],
  ['a well', give('wellInCampaign', { amount: 100 })],
  ['a well', give('wellInList', { amount: 100 }), { addOns: { lines: [meal] } }],
  ['a well', quick(50)],
  [
    'a well, as a gift to Noor',
    give('wellInList', { amount: 100 }),
    { gift: gift('33123456'), addOns: { lines: [meal] } },
  ],
  ['a well, as a gift to Noor', give('wellInList', { amount: 50 }), { gift: gift('33123456') }],
  [
    'a well, as a gift to Sara',
    give('wellInList', { amount: 100 }),
    { gift: gift('33999999'), addOns: { lines: [meal] } },
  ],
  ['a project for Noor', give('project', named('Noor'))],
  ['a project for Noor', instalments('Noor')],
  ['a project for Sara', instalments('Sara')],
  ['a child', give('childInList', { period: 'monthly' })],
  ['a child', give('childInCampaign', { period: 'yearly' })],
  ['sadaqa', sadaqa(40)],
  ['sadaqa', sadaqa(60)],
  ['a package', toCampaign(items => items.slice(0, 2))],
  ['a package', toCampaign(items => items.slice(0, 1))],
  ['a package of something else', toCampaign(items => items.slice(2))],
  ['months ahead', ahead(6, 1)],
  ['months ahead', ahead(2, 2)],
  ['overdue months', overdue(1)],
  ['overdue months', overdue(2)],
  ['overdue months', allOverdue()],
  ['a present for a child', present],
  ['clothes for one child', winterClothes(0)],
  ['clothes for another', winterClothes(1)],
];

/** The basket of who gives all of these on one phone, each on another day, and pays for the last. */
async function basketAfter(...given: typeof donations) {
  service.control.reset();
  const phone = await takePhone();
  await phone.sponsored();
  for (const [, give, press] of given) {
    await phone.later();
    await phone.do(await give({ ...payNow, ...press }, phone));
  }
  const toPay = idsIn(phone.ids());
  const lines = phone.lines().sort((one, other) => one.amount - other.amount);
  const those = (isPaid: boolean) =>
    lines.filter(line => toPay.includes(String(line.basketId)) === isPaid).map(({ basketId: _, ...line }) => line);
  return { toPay: those(true), left: those(false), said: phone.said() };
}

describe('who has turned back, and gives on another day', () => {
  const alone = new Map<unknown, object[]>();
  beforeAll(async () => {
    for (const one of donations) alone.set(one, (await basketAfter(one)).toPay);
  });

  test.each(donations.map(first => ({ first, purpose: first[0] })))(
    'after $purpose: pays for what they give then, and what is for others stays',
    async ({ first, purpose }) => {
      for (const later of donations) {
        const left = later[0] === purpose ? [] : alone.get(first);
        expect(await basketAfter(first, later), `then ${later[0]}`).toEqual({
          toPay: alone.get(later),
          left,
          said: [],
        });
      }
    },
  );
});

const well = give('wellInList', { amount: 100 });
const lessToWell = give('wellOnPage', { amount: 50 });

test('a device that remembers something else than lists keeps nobody from giving', async () => {
  const phone = await takePhone({ waitingDonations: 'null', sentOrders: '{}' });
  await phone.do(await well({ payNow: true }, phone));
  expect([phone.basket(), phone.said()]).toEqual([[100], []]);
});

test('what may still be charged is what the same sum leads back to; another sum leaves it alone', async () => {
  const phone = await takePhone();
  await phone.do(await well({ payNow: true }, phone));
  const waiting = phone.ids();
  await phone.do(act(run => sendOff(run, waiting, 'bank'))());
  await phone.later();
  await phone.do(await give('wellOnPage', { amount: 100 })({ payNow: true }, phone));
  expect([phone.ids(), phone.basket(), phone.said()]).toEqual([waiting, [100], []]);
  await phone.do(await lessToWell({ payNow: true }, phone));
  expect([phone.basket(), phone.said()]).toEqual([[100, 50], ['A part of it is in your basket']]);
});

test('what the basket button has put there stays, with its add-ons, whatever the same page or another gives besides', async () => {
  const phone = await takePhone();
  await phone.sponsored();
  const attempt = createAttempt();
  const addOns = { lines: [meal] };
  await phone.do(await well({ payNow: true, attempt, addOns }, phone));
  await phone.do(await well({ attempt, addOns, gift: gift('33123456') }, phone));
  await phone.do(await lessToWell({ payNow: true }, phone));
  expect(phone.basket()).toEqual([25, 100, 50]);
  await phone.do(await well({}, phone));
  await phone.do(await well({ payNow: true }, phone));
  expect(phone.basket()).toEqual([25, 100, 100, 100]);
});

const INSERT = 'api/Basket/InsertForUnregisteredDonor';
const READ = 'api/Basket/GetUnregisteredDonorBasket';

test('of two presses on a slow line both are remembered, whichever is answered first', async () => {
  const phone = await takePhone();
  service.control.fail({ path: INSERT, delayMs: 200 });
  const first = phone.do(await well({ payNow: true, attempt: createAttempt() }, phone));
  await expect.poll(phone.basket).toEqual([100]);
  await phone.do(await lessToWell({ payNow: true, attempt: createAttempt() }, phone));
  await first;
  expect([phone.basket(), phone.said()]).toEqual([[100, 50], ['Added to your basket']]);
  await phone.later();
  await phone.do(await lessToWell({ payNow: true }, phone));
  expect([phone.basket(), phone.said()]).toEqual([[50], []]);
});

test('a package whose answers were lost on one page, and which another has given, is charged once', async () => {
  const phone = await takePhone();
  const attempt = createAttempt();
  const whole = toCampaign(items => items);
  service.control.fail({ path: INSERT, status: 504, carryOut: true, times: 3 });
  service.control.fail({ path: READ, status: 504 });
  await phone.do(await whole({ payNow: true, attempt }, phone));
  expect(phone.said()).toEqual(["We can't tell yet if it was added"]);
  await phone.do(await whole({ payNow: true }, phone));
  const charged = phone.ids();
  await phone.do(act(run => sendOff(run, charged, 'bank'))());
  await phone.do(await whole({ payNow: true, attempt }, phone));
  expect(idsIn(phone.ids())).toHaveLength(3);
  expect(phone.ids()).toBe(charged);
});

test.each<[string, meanwhile: (phone: Phone) => Promise<unknown>]>([
  [
    'the basket button has put it there on another page',
    async phone => phone.do(await give('wellOnPage', { amount: 100 })({}, phone)),
  ],
  ['somebody comes for the money', phone => phone.do(orderCollector('M', 51.5, 25.3))],
])('a page that is still open leaves its donation in the basket when %s', async (_why, meanwhile) => {
  const phone = await takePhone();
  await phone.sponsored();
  const attempt = createAttempt();
  await phone.do(await well({ payNow: true, attempt }, phone));
  await meanwhile(phone);
  await phone.do(await lessToWell({ payNow: true, attempt }, phone));
  expect(phone.basket()).toEqual([100, 50]);
});

test.each([
  ['dearer', { Amount: 120 }],
  ['complete', { IsAvailable: false }],
])('what has become %s meanwhile is put in anew, and not paid for as it was', async (_what, change) => {
  const phone = await takePhone();
  await phone.do(await well({ payNow: true }, phone));
  const waiting = phone.ids();
  await phone.later();
  const lines = await phone.do(act(lookIntoBasket)());
  const body = JSON.stringify(lines?.map(line => ({ ...line, ...change })));
  service.control.fail({ path: READ, body });
  await phone.do(await well({ payNow: true }, phone));
  expect(phone.basket()).toEqual([100]);
  expect(phone.ids()).not.toBe(waiting);
});

test('all overdue months are put in anew once there is one more of them', async () => {
  const phone = await takePhone();
  await phone.do(await allOverdue()({}, phone));
  const waiting = phone.ids();
  await phone.later();
  await phone.do(await allOverdue([{ LateDate: '2027-01-01' }])({}, phone));
  expect([phone.basket().length, phone.said()]).toEqual([1, []]);
  expect(phone.ids()).not.toBe(waiting);
});

test('a child that another phone has put into the basket is shown there', async () => {
  const [phone, other] = [await takePhone(), await takePhone()];
  for (const { sponsored } of [phone, other]) await sponsored();
  const sponsor = give('childInList', { period: 'monthly' });
  await other.do(await sponsor({ payNow: true }, other));
  await phone.do(await sponsor({ payNow: true }, phone));
  expect([phone.basket(), phone.said()]).toEqual([[monthly], ['ِAdd failed']]);
});
