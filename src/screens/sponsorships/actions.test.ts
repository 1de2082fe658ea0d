/*
 * Runs the payment actions against a test store and looks at what the donor would notice: the page
 * that opens with its params, or the refusal shown instead. It also checks when a refusal
 * disappears again.
 */
import { expect, test } from 'vitest';
import { createToastQueue } from '../../components/toast/toastQueue';
import { legacyStrings } from '../../localization/legacyStrings';
import type { sponsoredItem } from '../../services/records/commitments';
import { createTestStore } from '../../store/testStore';
import { type PersonAction, personActions, startPayment, turnTo } from './actions';

/**
 * Gives the fields that every person here shares; `changes` come last and so win over them.
 */
const person = (ItemId: number, changes: Partial<sponsoredItem> = {}): sponsoredItem => ({
  ItemId,
  SponsorshipId: ItemId + 100,
  DefaultPrice: 200,
  ...changes,
});
const overdue = person(1, { HasLates: true, Lates: [{ Sub: [{}, {}] }] });
/**
 * The flags say that something is due while the lists are empty. The tests expect a refusal for
 * this person, which shows that the entries count and not the flags.
 */
const paid = person(2, { HasLates: true, Lates: [], HasNeeds: true, Needs: [] });
const needy = person(3, { HasNeeds: true, Needs: [{ NeedsDetailsId: 7, CostQr: 50 }] });

/**
 * Taken by position, so a new order in `personActions` would put the wrong action behind a name.
 */
const [arrears, needs, advance, gift] = personActions as [PersonAction, PersonAction, PersonAction, PersonAction];

// The boolean is `isJoint`. For months ahead it decides the shape of the params: one person comes
// as `sponsoredItem` without it, and as a list of one with it.
test.each<[string, PersonAction, sponsoredItem[], boolean, object]>([
  ['overdue months', arrears, [paid, overdue, needy], true, { items: [overdue] }],
  ['needs', needs, [needy], false, { sponsoredItem: needy }],
  ['months ahead for one', advance, [paid], false, { sponsoredItem: paid }],
  ['months ahead for the only one selected', advance, [paid], true, { sponsoredItemArray: [paid] }],
  ['a gift for all', gift, [needy, paid], true, { items: [needy, paid] }],
])('%s: whom the page is opened for', (_what, action, persons, isJoint, params) => {
  const store = createTestStore();
  store.dispatch(startPayment(action, persons, isJoint));
  expect(store.routes().at(-1)?.params).toEqual(params);
});

// The store starts with one route, so a length of 1 means that no page was opened.
test('where nothing is due, the donor hears it and stays', () => {
  const store = createTestStore();
  store.dispatch(startPayment(arrears, [paid, needy], true));
  store.dispatch(startPayment(needs, [paid]));
  expect(store.routes()).toHaveLength(1);
  expect(store.toasts.map(({ message }) => message)).toEqual([
    legacyStrings.noPaymentDue,
    legacyStrings.noNeedForSponsored,
  ]);
});

// Each `next` is dispatched twice, first over a refusal, which has to go, then over a success,
// which has to stay.
test.each<[string, ReturnType<typeof turnTo>]>([
  ['turns to another person', turnTo()],
  ['goes on to pay for something else', startPayment(gift, [paid])],
])('what was refused for one person is gone once the donor %s, and a thanks stays', (_what, next) => {
  const toasts = createToastQueue();
  const store = createTestStore(toasts);
  store.dispatch(startPayment(arrears, [paid]));
  expect(toasts.getToasts()).toHaveLength(1);
  store.dispatch(next);
  expect(toasts.getToasts()).toEqual([]);
  toasts.showToast({ type: 'success' });
  store.dispatch(next);
  expect(toasts.getToasts()).toHaveLength(1);
});
