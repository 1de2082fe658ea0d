import { expect, test } from 'vitest';
import { getInsiderProductId, getProductName } from './productIdentity';

test.each([
  [{ ItemId: 77, PaidThroughId: 3 }, '77_3'],
  [{ PaidForId: 12, ItemId: 77, PaidThroughId: 3 }, '12_3'],
  [{ PaidForId: 0, ItemId: 77, PaidThroughId: 4 }, '0_4'],
  [{ ItemId: 77 }, null],
  [{ PaidThroughId: 3 }, null],
  [null, null],
])('the product id of %j is %s', (item, id) => expect(getInsiderProductId(item)).toBe(id));

test.each([
  [{ PaidThroughId: 1 }, 'Sponsorship'],
  [{ PaidThroughId: 4, AccountName: 'Well', ItemTitle: 'Other' }, 'Well'],
  [{ PaidThroughId: 4, TitleEn: '', AccountName: 'Well' }, ''],
  [{ PaidThroughId: 7, AssistanceCaseNumber: 'A-1', TitleEn: 'Rent' }, 'A-1'],
  [{ PaidThroughId: 9 }, undefined],
])('%j is called %s', (item, name) => expect(getProductName(item)).toBe(name));
