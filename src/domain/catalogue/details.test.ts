import { expect, test } from 'vitest';
import { ServiceError } from '../../services/webServices';
import { createTestStore } from '../../store/testStore';
import { fetchMosque, GetGeneralDonation, showCause, viewedProduct } from './details';

test('a viewed item is reported with what has been given for it', () => {
  const cases: [item: object, attributes: object][] = [
    [
      { Amount: 0, DefaultAmount: 150 },
      { total_amount: '150', remaining_amount: '150', paid_amount: '0' },
    ],
    [
      { Amount: 100, AmountPaid: 40 },
      { remaining_amount: '60', paid_amount: '40', category_name: 'null' },
    ],
    [
      { CountryNameEn: 'Yemen', CampaignId: 0 },
      { country_name: 'Yemen', campaign_id: undefined, total_amount: '0' },
    ],
    [{ AccountName: '' }, { category_name: '', campaign_name: undefined }],
  ];
  for (const [item, attributes] of cases) {
    const product = viewedProduct(item);
    expect(product).toMatchObject({ id: null, image: 'imageUrl', taxonomy: undefined });
    expect(product.attributes).toMatchObject(attributes);
  }
});

test('the cause that the donor came back to stays, whatever arrives late for another', async () => {
  let answer = (_record: object) => {};
  const store = createTestStore({ api: { GetDonationDetails: () => new Promise(resolve => (answer = resolve)) } });
  const other = store.dispatch(fetchMosque(2, 4, true, 101));
  const mine = { ItemId: 1 };
  store.dispatch(showCause(mine));
  answer({ ItemId: 2 });
  await other;
  expect(store.getState().project).toMatchObject({ projectItem: mine, pageLoading: false });
});

test('a fund is gone only when the service knows of none, not when it fails or refuses', async () => {
  const failure = (status: number) => () => Promise.reject(new ServiceError('', { status, data: undefined }));
  const found = [];
  for (const GetScanGeneralDonation of [
    async () => null,
    failure(404),
    failure(500),
    () => Promise.reject(new ServiceError('')),
    async () => ({ Success: false }),
  ])
    found.push(await createTestStore({ api: { GetScanGeneralDonation } }).dispatch(GetGeneralDonation(1)));
  expect(found).toEqual([null, null, undefined, undefined, undefined]);
});
