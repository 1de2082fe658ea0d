import { expect, test } from 'vitest';
import { convoyCampaign, convoys } from '../../../service/data/campaigns';
import { loadConvoyCampaign } from '../../domain/catalogue/campaigns';
import { addOnLines, offered, toggled } from '../../domain/giving/addOns';
import { donationTotal } from '../../domain/giving/donation';
import { connectedApp } from '../../store/serviceStore';
import { convoyDonation, type GivenConvoy, takesDonations } from './givenConvoy';

const { service, startApp } = connectedApp();

const meals = toggled(offered({ DonationPackageItemId: 2001, Name: 'Meals', TotalAmount: 25, AccountTypeId: 1207 }));

test('a donation reaches the convoy or the whole campaign that its page was about, with its add-ons', async () => {
  const app = await startApp({ stack: ['MainPage', 'Convoys', 'ConvoysAddToBasket'] });
  const campaign = await app.dispatch(loadConvoyCampaign(convoyCampaign.id));
  const convoy = campaign?.ConvoyCollectionStatisticsList?.[1] as GivenConvoy;
  for (const given of [campaign as GivenConvoy, convoy]) {
    const donation = convoyDonation({ ...given, AddOnId: 294 });
    expect(donationTotal(donation, { amount: 50 }, [meals])).toBe(75);
    await app.dispatch(donation.give({ amount: 50 }, { addOns: { lines: addOnLines([meals]) } }));
  }
  const lines = service.control.state().baskets as { campaignId: number; amount: number }[];
  expect(lines.map(({ campaignId, amount }) => [campaignId, amount])).toEqual([
    [0, 25],
    [convoyCampaign.id, 50],
    [0, 25],
    [convoys[1]?.id, 50],
  ]);
});

test('a campaign whose figures are not there yet gives to nothing', () => {
  expect(
    [{ AddOnId: 294 }, { AddOnId: 294, DefaultPaidForId: 1201, DefaultPaidThroughId: 3 }].map(takesDonations),
  ).toEqual([false, true]);
});
