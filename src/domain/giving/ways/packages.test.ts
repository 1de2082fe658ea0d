import { beforeEach, expect, test } from 'vitest';
import type { Fault } from '../../../../service/faults';
import type { FastDonationPackage, FastDonationPackageItem } from '../../../services/records/catalogue';
import { connectedApp } from '../../../store/serviceStore';
import { raised, toggled } from '../addOns';
import { fetchCart } from '../basket';
import { createAttempt } from '../press/attempt';
import type { Press } from '../press/insertLine';
import {
  CustomFastDonationCampaign,
  campaignDonation,
  choiceIn,
  packageDonation,
  partsOfSum,
  reselect,
  selectAll,
  selectedParts,
  unitsOf,
} from './packages';

const { service, startApp } = connectedApp();
beforeEach(() => service.control.reset());

/** A campaign with its two packages, and a guest who looks at it. */
async function openCampaign() {
  const app = await startApp({ stack: ['MainPage', 'Campaigns', 'CustomFastDonation'] });
  const campaign = await app.api.CampaignFastDonationDetails({ CampaignId: 701 });
  const [family, life] = campaign?.FastDonationPackages ?? [];
  if (!campaign || !family || !life) throw new Error('The campaign has no packages');
  const inBasket = async () => {
    await app.dispatch(fetchCart());
    return app.getState().cart.dataSourceOneTimeList.map(({ ItemId, Amount }) => [ItemId, Amount]);
  };
  return { ...app, campaign, family, life, inBasket };
}

type Choose = (of: { family: FastDonationPackage; life: FastDonationPackage }) => {
  selection?: FastDonationPackageItem[];
  amount?: number;
  whole?: FastDonationPackage;
};

test.each<[string, Choose, amounts: number[]]>([
  ['a sum, split by the shares', () => ({ amount: 75 }), [37.5, 22.5, 15]],
  [
    'a selection, whatever sum was set before',
    ({ family }) => ({ amount: 75, selection: selectAll(family) }),
    [150, 90, 75],
  ],
  [
    'a selection without what was emptied',
    ({ family }) => ({ selection: selectAll(family).map((item, at) => ({ ...item, Total: at * 10 })) }),
    [10, 20],
  ],
  [
    'the second package, though something is selected',
    ({ life, family }) => ({ whole: life, selection: selectAll(family) }),
    [100, 60],
  ],
])('%s: what is shown is what the basket gets, and what is charged', async (_what, choose, amounts) => {
  const { campaign, family, life, inBasket, ...app } = await openCampaign();
  const { selection = [], amount = 0, whole } = choose({ family, life });
  const shown = whole ? unitsOf(whole) : partsOfSum(campaign, selection, amount);

  const donation = campaignDonation(campaign, selection);
  await app.dispatch(donation.give({ amount, whole }, { payNow: true }));
  const sum = amounts.reduce((total, each) => total + each, 0);
  expect(app.routes().at(-1)).toMatchObject({ name: 'ChoosePayementMethod', params: { amount: sum } });
  if (!whole) expect(donation.price({ amount })).toBe(sum);

  const parts = shown.map(({ item, amount }) => [item.PaidForId, Number(amount)]).filter(([, each]) => each);
  expect(parts.map(([, each]) => each)).toEqual(amounts);
  // Answers come in any order.
  expect((await inBasket()).toSorted()).toEqual(parts.toSorted());
});

const path = 'api/Basket/InsertForUnregisteredDonor';

test('a refused part is told and not charged; with every part refused the donor stays', async () => {
  const { campaign, inBasket, ...app } = await openCampaign();
  const donation = campaignDonation(campaign, []);
  const give = () => app.dispatch(donation.give({ amount: 100 }, { payNow: true }));
  service.control.fail({ path, times: 3, message: 'Not today' });
  await give();
  expect(app.routes().at(-1)).toMatchObject({ name: 'CustomFastDonation' });
  expect(app.toasts).toMatchObject([{ type: 'error', message: 'Not today' }]);
  expect(await inBasket()).toEqual([]);

  service.control.fail({ path, message: 'Not today' });
  await give();
  const lines = await inBasket();
  expect(lines).toHaveLength(2);
  const sum = lines.reduce((total, [, amount]) => total + Number(amount), 0);
  expect(app.routes().at(-1)).toMatchObject({ name: 'ChoosePayementMethod', params: { amount: sum } });
});

test.each<[string, press: Press, left: number, fault?: Partial<Fault>, changes?: boolean]>([
  ['waits in the basket', {}, 0],
  ['is in the basket, though no answer said so', {}, 0, { status: 504, carryOut: true, times: 3 }],
  ['is in the basket but for a part that was refused', {}, 0, { message: 'Not today' }],
  ['was refused', {}, 3, { message: 'Not today', times: 3 }],
  ['has led to the checkout, from which the donor may turn back', { payNow: true }, 3],
  ['was changed while the basket took it', {}, 2, undefined, true],
])('what the donor has composed is offered until it is given: it %s', async (_what, press, left, fault, changes) => {
  const { family, ...app } = await openCampaign();
  const selection = selectAll(family);
  app.dispatch(CustomFastDonationCampaign(selection));
  if (fault) service.control.fail({ path, ...fault });
  const giving = app.dispatch(packageDonation({ parts: selectedParts(selection) }).give({}, press));
  if (changes) app.dispatch(CustomFastDonationCampaign(selectAll(family).slice(1)));
  await giving;
  expect(app.getState().fastDonationCompaignDetails.customFastDonationItem).toHaveLength(left);
});

test('a second tap opens no second checkout, whichever part was answered first', async () => {
  const { campaign, life, ...app } = await openCampaign();
  const press = { payNow: true, attempt: createAttempt() };
  service.control.fail({ path: 'api/Basket/InsertForUnregisteredDonor', delayMs: 50 });
  for (const _tap of [1, 2]) await app.dispatch(campaignDonation(campaign, []).give({ amount: 0, whole: life }, press));
  expect(app.routes().map(({ name }) => name)).toEqual([
    'MainPage',
    'Campaigns',
    'CustomFastDonation',
    'ChoosePayementMethod',
  ]);
});

test('an item of the selection grows by its price, and comes back last at its first price', async () => {
  const { family } = await openCampaign();
  const [food, clothes] = family.DonationItems as [FastDonationPackageItem, FastDonationPackageItem];
  const totals = (selection: FastDonationPackageItem[]) =>
    selection.map(({ AccountName, Total }) => [AccountName, Total]);
  const change = (selection: FastDonationPackageItem[], item: FastDonationPackageItem, step: typeof raised) =>
    reselect(selection, item, step(choiceIn(selection, item)));

  let selection = change(selectAll(family), food, raised);
  selection = change(selection, clothes, choice => ({ ...choice, amount: 75 }));
  expect(totals(selection).slice(0, 2)).toEqual([
    [food.AccountName, 300],
    [clothes.AccountName, 75],
  ]);
  selection = change(change(selection, food, toggled), food, toggled);
  expect(totals(selection).at(-1)).toEqual([food.AccountName, 150]);
  expect(selection).toHaveLength(3);
});
