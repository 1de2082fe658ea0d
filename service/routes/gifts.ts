/*
 * Turns basket lines into gifts and shows donors the gifts they have sent and received. A gift
 * copies what it needs from the lines when it is created, and the reading routes later shape it
 * through shared helpers for its common fields and for the people at either end. Missing details
 * and unknown gifts are answered with a refusal body that is returned, not thrown. Sent and
 * received gifts come from one list and are told apart by the donor's number.
 */
import { type Ask, type Routes, textOf, written } from '../ask.ts';
import { UNRESTRICTED } from '../data/countries.ts';
import { GENERAL, giftAccounts, type Person } from '../data/gifts.ts';
import { shortDate } from '../dates.ts';
import { refusalBody } from '../faults.ts';
import { say } from '../language.ts';
import { categoryName } from '../records/items.ts';
import { digits } from '../state/accounts.ts';
import { readIds, sum } from '../state/baskets.ts';
import type { Gift } from '../state/gifts.ts';

/**
 * The values arrive untyped from the request body, so code and number are turned into text before
 * digits reads them.
 */
const person = (name: unknown, code: unknown, number: unknown): Person => ({
  name: written(name),
  code: digits(textOf(code)),
  number: digits(textOf(number)),
});

/** Wraps basket lines as a gift; it is sent once they are paid. */
function createGift(ask: Ask) {
  const { body, state } = ask;
  const donor = ask.donorOrGuest(body.DonorId);
  const ids = readIds(String(body.DonationId ?? ''));
  const lines = state.baskets.all().filter(({ basketId }) => ids.includes(basketId));
  // A gift needs at least one basket line that was found, a receiver's name and a mobile number
  // with digits in it. Nothing has been changed up to this point.
  if (!lines.length || !textOf(body.RecieverName) || !digits(textOf(body.RecieverMobileNumber)))
    return refusalBody(say(['بيانات الهدية غير مكتملة', 'The gift lacks some details'], ask.language('languageId')));
  // Marked after the check, so a refused gift leaves its basket lines as they were.
  for (const line of lines) line.isGift = true;
  // The check above proves that a first line exists, which the cast tells the type checker. That
  // line lends the gift its title, account and picture, while the amount sums all the lines.
  const [first] = lines as [(typeof lines)[number]];
  state.gifts.add({
    donorId: donor?.donorId ?? 0,
    from: person(body.DonorName || donor?.fullName, body.DonorCountryCode, body.DonorMobileNumber),
    to: person(body.RecieverName, body.RecieverCountryCode, body.RecieverMobileNumber),
    message: written(body.Message),
    hideAmount: Number(body.HideAmount) === 1,
    basketIds: ids,
    amount: sum(lines),
    title: first.title,
    account: first.item ? categoryName(first.item) : GENERAL,
    picture: first.picture,
  });
  return { IsSuccess: true, Message: '', StatusID: 1 };
}

/** Country codes carry two zeros before the calling code. */
const side = (name: string, { name: both, code, number }: Person, ask: Ask) => ({
  [`${name}Name`]: say(both, ask.language('languageId')),
  [`${name}CountryCode`]: `00${code}`,
  [`${name}MobileNumber`]: number,
});

/**
 * The prefix given to side becomes part of the response keys, here RecieverName and so on, so its
 * spelling matters to clients.
 */
const common = (gift: Gift, ask: Ask) => ({
  ...side('Reciever', gift.to, ask),
  Amount: gift.amount,
  HideAmount: gift.hideAmount,
  GiftedDate: shortDate(gift.at),
  DonationName: say(gift.title, ask.language('languageId')),
});

/**
 * Names the giver with the prefix Sender, whereas the details of a single gift use Donor for the
 * same person.
 */
const summary = (gift: Gift, ask: Ask) => ({
  ...common(gift, ask),
  ...side('Sender', gift.from, ask),
  GiftId: gift.id,
  AccountName: say(gift.account, ask.language('languageId')),
  LicenseNumber: `QA-${gift.id}`,
  ImageUrl: gift.picture,
});

function giftDetails(ask: Ask) {
  const donor = ask.donor(ask.text('donorId'));
  // Looks among this donor's gifts alone, so a number from outside that list gets the refusal.
  const gift = ask.state.gifts.of(donor).find(({ id }) => id === ask.number('giftId'));
  if (!gift) return refusalBody('No such gift');
  const Message = say(gift.message, ask.language('languageId'));
  return { IsSuccess: true, Data: { ...common(gift, ask), ...side('Donor', gift.from, ask), Message } };
}

function gifts(ask: Ask) {
  const donor = ask.donor(ask.text('donorId'));
  const all = ask.state.gifts.of(donor);
  // Whatever the donor did not send counts as received, so each gift lands in exactly one of the
  // two lists.
  const isSent = (gift: Gift) => gift.donorId === donor.donorId;
  return {
    IsSuccess: true,
    SentGifts: all.filter(isSent).map(gift => summary(gift, ask)),
    RecievedGifts: all.filter(gift => !isSent(gift)).map(gift => summary(gift, ask)),
  };
}

export const giftRoutes: Routes = {
  'GET api/Gift/GeneralGiftAccounts': ask => ({
    IsSuccess: true,
    Data: giftAccounts.map(({ id, name, scene, color }, index) => ({
      $id: String(index + 1),
      Id: id,
      Name: say(name, ask.language('languageId')),
      CountryId: UNRESTRICTED,
      IconColor: color,
      MobileNewIcon: `@/pictures/icon-${scene}.svg`,
      Icon: `@/pictures/icon-${scene}.svg`,
    })),
  }),
  'POST api/Gift/CreateNewGift': createGift,
  'GET api/Gift/GiftDetails': giftDetails,
  'GET api/Gift/DonorGiftSummary': gifts,
  'GET api/Gift/CheckNewGifts': ask => {
    const donor = ask.donor(ask.text('donorId'));
    // Takes the first received gift in the order of the list, so the list has to start with the
    // latest for this to be the newest. Without one the answer is IsSuccess false with number 0.
    const newest = ask.state.gifts.of(donor).find(({ donorId }) => donorId !== donor.donorId);
    return { IsSuccess: Boolean(newest), Data: newest?.id ?? 0 };
  },
};
