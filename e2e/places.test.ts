import { expect, test } from 'vitest';
import { tiles } from '../service/data/tiles';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { donations, startApp } from './app';

const app = startApp();

/** The links by which the charity's messages lead to a tile. */
const tileLink = ({ id }: { id: number }) => `pageByTabIndex/${id}`;

test('whoever refuses their position still finds people to help on the map, also after a failure', async () => {
  const { page, press, control, sees } = await app.openAgain('en');
  app.control.fail({ path: 'api/Donations/GetAssistanceCasesByArea', status: 500 });
  await press(tiles.map.name[1]);
  await sees(legacyStrings.locationAccess);
  await press(appStrings.places.openSettings);

  const area = control('button', /^Humanitarian cases: \d+/);
  // Waits until the map has come to rest.
  await area.click({ trial: true });
  const stood = await area.boundingBox();
  const map = page.getByRole('region', { name: appStrings.places.map });
  await map.hover({ position: { x: 40, y: 600 } });
  await page.mouse.down();
  await page.mouse.move(100, 560, { steps: 4 });
  await page.mouse.up();
  const stands = await area.boundingBox();
  expect([stands?.x, stands?.y]).toEqual([(stood?.x ?? 0) + 60, (stood?.y ?? 0) - 40]);

  await area.click();
  await sees(appStrings.places.noCases);
  await press(appStrings.kit.reload);
  await press(new RegExp(`^${legacyStrings.donateNow}: .`));
  await sees(appStrings.addToBasket.otherAmount);
});

test('an alert closes by keyboard as by its own way back', async () => {
  const { page, press, sees } = await app.openAgain('en');
  await press(tiles.map.name[1]);
  await sees(legacyStrings.locationAccess);
  const alert = page.getByRole('alertdialog');
  // It listens once it has faded in.
  await expect.poll(() => page.keyboard.press('Escape').then(() => alert.count())).toBe(0);
});

test('a guest pays cash: signed in on the way, they find the address still chosen, and are told the truth about the order', async () => {
  const donor = await app.openBasket([{ ...donations.sadaqa, Amount: 1500 }], 'ar');
  const { press, control, sees, signIn } = donor;
  const { places, CartStrings, authStrings, kit } = appStrings;
  await press(CartStrings.checkout);
  await press(authStrings.skip);
  await press(new RegExp(`${CartStrings.change}$`));
  await control('radio', CartStrings.CashOrCheck).click();
  await press(CartStrings.setAddress);
  await press(kit.close);

  await control('searchbox').fill('الكورنيش الدفنة');
  await press('شارع الكورنيش، الدفنة');
  await press(CartStrings.orderCollector);
  await signIn();
  await sees('شارع الكورنيش، الدفنة');

  app.control.fail({ path: 'api/Collector/DonorRequestAgent', status: 502 });
  await press(CartStrings.orderCollector);
  await sees(places.unsureOrder);
  expect(app.control.state().visits).toEqual([]);

  await press(CartStrings.orderCollector);
  await sees(CartStrings.yourRequestHasBeen);
  await sees(places.paidToCollector);
  expect(app.control.state().visits).toMatchObject([{ latitude: expect.closeTo(25.316, 2) }]);
});

test('goods are collected once; a request whose answer was lost is found again', async () => {
  const donor = await app.openAgain('en', tileLink(tiles.collector));
  const { press, control, fill, sees, signIn, follow } = donor;
  const { CartStrings, authStrings, componentsStrings, places } = appStrings;
  await signIn();
  await press(places.openSettings);

  await follow(tileLink(tiles.kesh));
  await press(CartStrings.newRequest);
  await control('checkbox', 'Furniture').click();
  await control('checkbox', 'Clothes').click();
  const address = { yourName: 'Amal', UnitNo: '4', zone: '60', street: '810', buildingNo: '12' } as const;
  for (const [label, text] of Object.entries(address))
    await fill(`${CartStrings[label as keyof typeof address]} *`, text);
  await fill(`${authStrings.phoneNumber} *`, '33123456');
  await press(CartStrings.next);
  await fill(componentsStrings.enterTheCode, '123456');
  app.control.fail({ path: 'api/collector/AddNewKESHRequest', status: 502, carryOut: true });
  await press(componentsStrings.verifyPhoneNumber);
  await sees(CartStrings.yourRequestReceived);
  const [[, order] = []] = app.control.state().collections as [donor: number, order: number][];
  await sees(String(order));

  await press(CartStrings.ok);
  await follow(tileLink(tiles.kesh));
  await press(CartStrings.newRequest);
  await sees(CartStrings.youAlreadyHaveRequest);
  await sees(String(order));
});
