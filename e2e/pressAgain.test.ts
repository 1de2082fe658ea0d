import { expect, test } from 'vitest';
import { tiles } from '../service/data/tiles';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { startApp } from './app';
import type { Donor } from './donor';

const app = startApp();
const { addToBasket, campain, authStrings, CartStrings, kit } = appStrings;

/** What the sheet with the total says. */
const shown = ({ page }: Donor) =>
  page.locator('[aria-live=polite]:not([role=alert])').filter({ visible: true }).last().innerText();

const tile = (name: keyof typeof tiles) => `pageByTabIndex/${tiles[name].id}`;
const inFirstCountry = async ({ press, control }: Donor) => {
  await press(addToBasket.selectCountry);
  await control('radio').click();
};

interface Road {
  link: string;
  choose(donor: Donor): Promise<unknown>;
  /** Where its records go. */
  path?: string;
  records?: number;
  sum: number;
  /** Guests pay at once. */
  isOpen?: boolean;
}

/** Pages that send their donations in ways of their own. */
const roads: Record<string, Road> = {
  'a sadaqa': {
    link: tile('sadaqa'),
    choose: ({ fill }) => fill(addToBasket.otherAmount, '٤٠'),
    path: 'api/DonorBasket/InsertSeasonalDonation',
    sum: 40,
  },
  'a sacrifice': {
    link: tile('sacrifice'),
    choose: inFirstCountry,
    path: 'api/Donations/AddAdahyToBasket',
    sum: 460,
  },
  'a sum for a whole campaign': {
    link: 'campaign/701',
    async choose({ press, fill }) {
      await press(campain.FastDonation);
      await fill(addToBasket.otherAmount, '1,000');
    },
    records: 3,
    sum: 1000,
    isOpen: true,
  },
  'a convoy': {
    link: tile('convoys'),
    async choose({ press, fill }) {
      await press(campain.FastDonation);
      await fill(addToBasket.otherAmount, '60');
    },
    sum: 60,
  },
};

test.each(Object.entries(roads))(
  'however often a donor presses, %s is given once: after a lost answer, and back from the checkout',
  async (_what, { link, choose, path = 'api/Basket/InsertForUnregisteredDonor', records = 1, sum, isOpen }) => {
    const donor = await app.openAgain('en', link);
    const { press, sees } = donor;
    await choose(donor);
    await expect.poll(() => shown(donor).then(text => text.replace(/\D/g, ''))).toBe(String(sum));
    const held = () => app.basket().reduce((total, { amount }) => total + amount, 0);

    app.control.fail({ path, status: 504, carryOut: true, times: records });
    app.control.fail({ path: 'api/Basket/GetUnregisteredDonorBasket', status: 504 });
    await press(addToBasket.donate);
    await sees(appStrings.giving.unsure);
    for (const _time of ['after the lost answer', 'back from the checkout']) {
      await press(addToBasket.donate);
      await sees(isOpen ? CartStrings.paymentMethod : authStrings.skip);
      expect([held(), app.basket().length]).toEqual([sum, records]);
      await press(isOpen ? kit.back : kit.close);
    }
    await press(legacyStrings.addToBasket);
    await sees(addToBasket.AnoouncementAddBasketSuccesDesc);
    expect([held(), app.basket().length]).toEqual([sum, records]);
  },
);
