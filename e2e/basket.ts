import type { Page } from 'playwright-core';
import { callerOf } from '../service/testClient';

export interface Gift {
  ItemId: number;
  PaidThroughId: number;
  Amount: number;
  [field: string]: unknown;
}

/** Causes of the stand-in service. */
export const gifts = {
  sadaqa: { ItemId: 1201, AccountTypeId: 1201, PaidThroughId: 3, CountryId: 613, Amount: 100 },
  well: { ItemId: 40001, AccountTypeId: 311, PaidThroughId: 4, CountryId: 101, Amount: 50, Count: 2 },
  /** Every month; only for donors with an account. */
  orphan: { ItemId: 80001, PaidThroughId: 1, AccountTypeId: 1, CountryId: 101, Amount: 500, IsNew: '1' },
} satisfies Record<string, Gift>;

const FIRST_RUN_IS_OVER = { isFirstUseNew: 'true', SHOW_NOTIFICATION_INDICATOR: 'false' };

/** Fills the basket of a new guest, who has used the app before, and opens it. */
export async function openBasket(page: Page, lines: readonly Gift[]): Promise<void> {
  const { call } = callerOf(new URL('/', page.url()).href);
  const { body: guest } = await call<number>('api/Account/GetNewTempDonorId');
  for (const line of lines)
    await call('api/Basket/InsertForUnregisteredDonor', {
      Months: 1,
      Count: 1,
      IsNew: '0',
      ...line,
      TempDonorId: guest,
    });
  // The start-up advert would only take time.
  await page.route('**/AdsPopUp*', route => route.abort());
  await page.evaluate(kept => void Object.assign(localStorage, kept), {
    ...FIRST_RUN_IS_OVER,
    tempDonorId: String(guest),
  });
  await page.goto(new URL('/?link=halvera://Cart', page.url()).href);
}
