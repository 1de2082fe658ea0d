import { expect, test } from 'vitest';
import { createTestStore } from '../../store/testStore';
import {
  addAdahyToBasket,
  addDeductionToBasket,
  addMirelContributedToBasket,
  addSeasonalDonationToBasket,
  addSponseredGiftSadakaToBasket,
  addToBasketFastDonationSponsorship,
  olderInserts,
} from './inserts';

const reply = { Succeed: true, Success: true, BasketIds: '5' };
const person = { SponsorshipId: 31, ItemId: 7, PaidThroughId: 1, TitleAr: 'نور' };
const project = { ProjectId: 1, TemplateId: 2, AccountTypeId: 3, CountryId: 4, InNameOf: '', Amount: 500 };

test.each([
  [
    'instalments',
    olderInserts.AddProjectInstalmentToBasket(
      { ItemId: 1, Deposit: 250, SelectedInstalmentMonth: 6, SuggestedBudget: 0 },
      true,
    ),
    250,
    '5',
    false,
  ],
  ['sacrifices', addAdahyToBasket({ CountryId: 1, Amount: 900, Count: 3 }, true), 2700, '5', true],
  ['a deduction', addDeductionToBasket({ ItemId: 9, Amount: 40 }, true), 40, '5', false],
  ['a Mirel project', addMirelContributedToBasket(project, true), 500, '5', false],
  ['a seasonal donation', addSeasonalDonationToBasket(503, 30, 3, true, true), 30, '5', false],
  ['two sponsorships', addToBasketFastDonationSponsorship(true, 100, 2, 1), 200, '8,9', false],
  [
    'gifts to two people',
    addSponseredGiftSadakaToBasket([person, { ...person, SponsorshipId: 32 }], 60, true),
    120,
    ',5,5',
    true,
  ],
])('a guest who pays for %s is charged all of it after signing in', async (_, donation, amount, ids, isSkip) => {
  const answer = async () => reply;
  const store = createTestStore({
    api: {
      GetNewTempDonorId: async () => 900,
      InsertWithValidationOrUnregisteredDonor: answer,
      AddProjectInstalmentToBasket: answer,
      AddMirelContributedToBasket: answer,
      InsertSeasonalDonation: answer,
      AddToBasketFastDonationSponsorship: async () => [{ BasketId: 8 }, { BasketId: 9 }],
    },
  });
  await store.dispatch(donation);
  expect(store.routes().at(-1)).toMatchObject({ name: 'LoginMainPage', params: { amount, ids, isSkip } });
});

test('nobody left to sponsor: the donor hears it and nothing is charged', async () => {
  const store = createTestStore({
    api: { GetNewTempDonorId: async () => 900, AddToBasketFastDonationSponsorship: async () => [] },
  });
  await store.dispatch(addToBasketFastDonationSponsorship(true, 100, 2, 1));
  expect(store.toasts).toMatchObject([{ message: 'غير متوفر مكفولين من هذه الفئة' }]);
  expect(store.routes()).toHaveLength(1);
});
