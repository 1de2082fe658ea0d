import { beforeEach, describe, expect, test } from 'vitest';
import type { Fault } from '../../../service/faults';
import type { Settled } from '../../../service/state/baskets';
import type { LatePayments, sponsoredItem } from '../../services/records/commitments';
import { connectedApp } from '../../store/serviceStore';
import { submitLogin } from '../account/signIn';
import { createAttempt } from '../giving/press/attempt';
import type { Press } from '../giving/press/insertLine';
import { overdueDonation } from './overdueMonths';
import {
  ALL_MONTHS,
  LAST_MONTH,
  needsOf,
  overdueMonths,
  type Persons,
  type SponsorshipChoices,
  type SponsorshipPaymentKind,
  shareOf,
} from './sponsorshipPayments';
import { fetchKafalaty, sponsorshipDonation } from './sponsorships';

const { service, startApp } = connectedApp();
beforeEach(() => service.control.reset());

const INSERT = 'api/DonorBasket/InsertWithValidation';
const READ = 'api/DonorBasket/GetDonorBasket';

interface Line {
  basketId: number;
  amount: number;
  settles: Settled[];
}
const basket = () => service.control.state().baskets as Line[];

/** A donor's page, and the people whom the donor sponsors. */
async function openPage() {
  const app = await startApp({ stack: ['MainPage', 'mySponsership', 'latePayementSponsorship'] });
  await app.dispatch(submitLogin('amal', 'Amal-2024!'));
  app.dispatch((_dispatch, _getState, { navigation }) =>
    navigation.navigate('latePayementSponsorship', { items: [] as never }),
  );
  const sponsored = (await app.dispatch(fetchKafalaty())) ?? [];
  const attempt = createAttempt();
  return {
    ...app,
    sponsored,
    pay: <Kind extends SponsorshipPaymentKind>(
      kind: Kind,
      persons: Persons,
      choice: SponsorshipChoices[Kind],
      press: Press = {},
    ) => app.dispatch(sponsorshipDonation(kind, persons, choice).give(choice, { attempt, ...press })),
    said: () => app.toasts.splice(0).map(({ message }) => message),
    top: () => app.routes().at(-1),
  };
}

const late = (people: readonly sponsoredItem[]) =>
  people.filter(person => overdueMonths(person) > 1) as unknown as Persons;

describe('each person gets what the page has shown, and the checkout charges their sum', () => {
  test.each<[SponsorshipPaymentKind, SponsorshipChoices[SponsorshipPaymentKind], count: number]>([
    ['arrears', { months: ALL_MONTHS }, 3],
    ['arrears', { months: LAST_MONTH }, 4],
    ['arrears', { months: ALL_MONTHS }, 1],
    ['advance', { months: 12 }, 3],
    ['advance', { months: 2 }, 1],
    ['gift', { amount: 75 }, 5],
    ['gift', { amount: 10 }, 1],
  ])('%s %j for %d', async (kind, choice, count) => {
    const page = await openPage();
    const persons = late(page.sponsored).slice(0, count) as unknown as Persons;
    expect(persons).toHaveLength(count);
    await page.pay(kind, persons, choice, { payNow: true });
    const shown = persons.map(person => ({
      sponsorshipId: person.SponsorshipId,
      amount: shareOf(kind, person, choice),
    }));
    const [line] = basket();
    expect(line?.settles).toMatchObject(shown);
    expect(line?.amount).toBe(shown.reduce((sum, { amount }) => sum + amount, 0));
    expect(page.top()).toEqual({
      name: 'ChoosePayementMethod',
      params: { amount: line?.amount, ids: String(line?.basketId) },
    });
  });

  test('needs, in fractions of a riyal', async () => {
    const page = await openPage();
    const person = page.sponsored.find(one => needsOf(one).some(({ CostQr = 0 }) => CostQr % 1 > 0)) as sponsoredItem;
    const needs = needsOf(person).toReversed();
    await page.pay('needs', [person], { needs });
    const amount = shareOf('needs', person, { needs });
    expect(basket()).toMatchObject([{ amount, settles: [{ sponsorshipId: person.SponsorshipId, amount }] }]);
  });
});

const lost = { status: 504 };

test.each<[string, Partial<Fault>[], said: string, lines: number]>([
  ['its answer is lost', [{ ...lost, carryOut: true }], 'Item added to basket successfully', 1],
  ['a browser sends it twice', [{ isRepeated: true }], 'Item added to basket successfully', 1],
  ['it is lost', [lost], 'An error occurred', 0],
  ['it is refused', [{ message: 'Closed' }], 'Closed', 0],
  [
    'nobody knows',
    [
      { ...lost, carryOut: true },
      // While it is sent, the basket can still be read.
      { path: READ },
      { path: READ, ...lost },
    ],
    'Tap here to look into your basket.',
    1,
  ],
])('a payment is there once, however often it is pressed, when %s', async (_what, faults, said, lines) => {
  const page = await openPage();
  const persons = late(page.sponsored);
  for (const fault of faults) service.control.fail({ path: INSERT, ...fault });
  await page.pay('arrears', persons, { months: ALL_MONTHS });
  expect([page.said(), basket().length]).toEqual([[said], lines]);
  if (said.startsWith('Item')) return;
  await page.pay('arrears', persons, { months: ALL_MONTHS });
  expect([page.said(), basket().length]).toEqual([['Item added to basket successfully'], 1]);
});

test('what the basket button has put there is not paid twice, and a tap shows it', async () => {
  const page = await openPage();
  const [first, second] = late(page.sponsored) as [sponsoredItem, sponsoredItem];
  await page.pay('arrears', [first], { months: LAST_MONTH });
  await page.pay('arrears', [second, first], { months: ALL_MONTHS }, { attempt: createAttempt() });
  page.toasts.at(-1)?.onPress?.();
  expect(page.top()?.name).toBe('CartPage1');
  expect(page.said()).toEqual([
    'Item added to basket successfully',
    'It is in your basket already. Tap here to look into it.',
  ]);
  expect(basket()).toHaveLength(1);
});

test('of several overdue months the accepted ones are paid, and the donor hears how many', async () => {
  const page = await openPage();
  const person = page.sponsored.find(one => overdueMonths(one) > 2) as sponsoredItem;
  const arrears = person.Lates?.[0] as LatePayments;
  const months = (arrears.Sub ?? []).map(({ LateDate }) => LateDate).slice(0, 3);
  service.control.fail({ path: INSERT, message: 'Closed' });
  await page.dispatch(overdueDonation(arrears, () => {}).give({ months }, { payNow: true }));
  expect(basket().map(({ settles }) => settles[0]?.lateMonths)).toEqual([[months[1]], [months[2]]]);
  expect(page.top()?.params).toMatchObject({ amount: 2 * arrears.Amount });
  expect(page.said()).toEqual(['Added: 2 / 3\nClosed']);
});
