import { type Ask, type Fields, Refusal, type Routes } from '../ask.ts';
import { basketLine, pieceLine, seasonalLine } from '../basketLine.ts';
import { type Item, PAID_THROUGH, pictureAddress } from '../data/items.ts';
import { refusalBody } from '../faults.ts';
import { type Both, languageOf, say } from '../language.ts';
import { lineRecord } from '../records/basket.ts';
import { categoryName } from '../records/items.ts';
import { isPaidTwice } from '../sponsorshipPayment.ts';
import { type Line, type NewLine, type Owner, readIds, sum } from '../state/baskets.ts';

const donorOwner = (id: number): Owner => `donor ${id}`;
const guestOwner = (id: number): Owner => `guest ${id}`;

/** The success flags of every insert at once: each screen tests its own. */
const accepted = (lines: Line[], more: Fields = {}) => ({
  Succeed: true,
  Result: true,
  Success: true,
  BasketIds: lines.map(({ basketId }) => basketId).join(','),
  BasketId: lines[0]?.basketId,
  Amount: sum(lines),
  ItemId: lines[0]?.itemId,
  Message: '',
  IsDublicated: false,
  Data: { Amount: sum(lines), BasketIds: lines.map(({ basketId }) => basketId).join(',') },
  ...more,
});

/** Nobody sponsors the same person twice. */
const isTwice = (ask: Ask, owner: Owner, line: NewLine) =>
  isPaidTwice(ask.state.baskets.of(owner), line) ||
  (line.paidThroughId === PAID_THROUGH.sponsorship &&
    !line.settles &&
    (line.item?.taken ||
      ask.state.baskets
        .of(owner)
        .some(({ itemId, paidThroughId }) => itemId === line.itemId && paidThroughId === line.paidThroughId)));

function insert(ask: Ask, owner: Owner, line: NewLine, more?: Fields) {
  if (isTwice(ask, owner, line))
    return { ...refusalBody('This sponsorship is already taken or in your basket'), IsDublicated: true };
  return accepted([ask.state.baskets.add(owner, line)], more);
}

/** The donor that a record names, else its guest; a guest without an id gets one. */
function ownerOf(ask: Ask, donorId: unknown, guestId: unknown): { owner: Owner; donorId?: number; guestId: number } {
  const donor = ask.donorOrGuest(donorId);
  if (donor) return { owner: donorOwner(donor.donorId), donorId: donor.donorId, guestId: 0 };
  const guest = Number(guestId) || ask.state.baskets.newGuest();
  return { owner: guestOwner(guest), guestId: guest };
}

function addForDonor(ask: Ask) {
  const { donorId } = ask.donor(ask.body.DonorId);
  return insert(ask, donorOwner(donorId), basketLine(ask, ask.body, donorId));
}

function addForGuest(ask: Ask) {
  const { owner, guestId } = ownerOf(ask, undefined, ask.body.TempDonorId);
  return insert(ask, owner, basketLine(ask, ask.body), { TempDonorId: guestId });
}

function addSeasonal(ask: Ask) {
  const { owner, guestId } = ownerOf(ask, ask.body.DonorID, ask.body.TempDonorID);
  return insert(ask, owner, seasonalLine(ask.state, ask.body), { TempDonorId: guestId });
}

function addSacrifices(ask: Ask) {
  const { owner, guestId } = ownerOf(ask, ask.body.DonorId, ask.body.TempDonorId);
  return insert(ask, owner, pieceLine(ask.body), { TempDonorId: guestId });
}

/** The first payment of a project that is paid by the month. */
function addInstalment(ask: Ask) {
  const { owner, donorId, guestId } = ownerOf(ask, ask.body.DonorId, ask.body.TempDonorId);
  const item = ask.state.item(Number(ask.body.ItemId), PAID_THROUGH.project);
  const deposit = Number(ask.body.Deposit);
  if (!item || !(deposit > 0) || deposit > item.price) throw new Refusal(200, 'The down payment is not valid');
  const whole = {
    ...ask.body,
    Amount: item.price,
    PaidThroughId: PAID_THROUGH.project,
    CountryId: item.countryId,
    IsNew: '1',
  };
  return insert(
    ask,
    owner,
    { ...basketLine(ask, whole, donorId), amount: deposit, period: 5 },
    { TempDonorId: guestId },
  );
}

/** A donation to a campaign in somebody's honour. */
function mirelDonation(ask: Ask, donorId: number, item: Item | undefined) {
  if (!item?.inNameOf) throw new Refusal(200, 'No such campaign');
  const body = { ...ask.body, ItemId: item.id, PaidThroughId: PAID_THROUGH.project };
  return insert(ask, donorOwner(donorId), {
    ...basketLine(ask, body, donorId),
    item,
    title: item.title,
    description: categoryName(item),
    picture: pictureAddress(item),
    isMirel: true,
  });
}

const LOWEST = 10;

/** The first one, by the donor who has just started the campaign. */
function beginMirel(ask: Ask) {
  const { donorId } = ask.donor(ask.body.DonorId);
  const campaign = ask.state.mirel.of(donorId).find(({ item }) => item.id === Number(ask.body.MirelId));
  if (Number(ask.body.Amount) >= LOWEST) return mirelDonation(ask, donorId, campaign?.item);
  const reason: Both = ['تبدأ الحملة بعشرة ريالات على الأقل', 'A campaign begins with 10 riyals or more'];
  return refusalBody(say(reason, languageOf(ask.body.LanguageId)));
}

function contributeToMirel(ask: Ask) {
  const { donorId } = ask.donor(ask.body.DonorId);
  return mirelDonation(ask, donorId, ask.state.item(Number(ask.body.ProjectId)));
}

const recordsOf = (ask: Ask, owner: Owner) => ask.state.baskets.of(owner).map(lineRecord);

/** The one address serves both: the query names a donor or a guest. */
function remove(ask: Ask) {
  const isGuest = ask.address.searchParams.has('TempDonorId');
  const owner = isGuest ? guestOwner(ask.number('TempDonorId')) : donorOwner(ask.donor(ask.text('donorId')).donorId);
  const gone = ask.state.baskets.remove(owner, readIds(ask.text('ListIds')));
  return { Result: gone.length > 0, BasketIds: gone.join(',') };
}

function merge(ask: Ask) {
  const { donorId } = ask.donor(ask.text('DonorId'));
  const guest = ask.number('TempDonorId');
  if (guest) ask.state.baskets.merge(guestOwner(guest), donorOwner(donorId));
  return { Result: true };
}

export const basketRoutes: Routes = {
  'GET api/Account/GetNewTempDonorId': ask => ask.state.baskets.newGuest(),
  'GET api/DonorBasket/GetDonorBasket': ask => recordsOf(ask, donorOwner(ask.donor(ask.text('DonorId')).donorId)),
  'GET api/Basket/GetUnregisteredDonorBasket': ask => recordsOf(ask, guestOwner(ask.number('TempDonorId'))),
  'GET api/Basket/Delete': remove,
  'GET api/Basket/UpdateDonorBasket': merge,
  'POST api/DonorBasket/InsertWithValidation': addForDonor,
  'POST api/Basket/InsertForUnregisteredDonor': addForGuest,
  'POST api/DonorBasket/InsertSeasonalDonation': addSeasonal,
  'POST api/Donations/AddAdahyToBasket': addSacrifices,
  'POST api/Donations/AddProjectInstalmentToBasket': addInstalment,
  'POST api/Donations/AddMirelCreateCampaignToBasket': beginMirel,
  'POST api/Donations/AddMirelContributedToBasket': contributeToMirel,
};
