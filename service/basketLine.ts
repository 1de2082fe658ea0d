/*
 * Turns the loosely typed fields of a donation request into a basket line, in three ways: for a
 * donation in general, for a category of giving and for pieces of a seasonal account. The three
 * builders read the body through the same small converters, look up what is being paid for, refuse
 * a bad amount or an unknown choice, and then lay their own values over blank. They return the
 * line to the caller. A request that settles a sponsorship leaves basketLine at its first step.
 */
import { type Ask, type Fields, Refusal, textOf } from './ask.ts';
import { addOns } from './data/addOns.ts';
import { countryOf } from './data/countries.ts';
import { tileById } from './data/home.ts';
import { type Item, PAID_THROUGH, pictureAddress } from './data/items.ts';
import { seasonalPiece } from './data/seasonal.ts';
import type { Both } from './language.ts';
import { categoryName } from './records/items.ts';
import { settlesSponsorship, sponsorshipPayment } from './sponsorshipPayment.ts';
import { type NewLine, ONCE, plainLine } from './state/baskets.ts';
import type { State } from './state/state.ts';

const YEAR = 12;
const FIRST_PART = 0.2;
const MONTHLY = 5;

/**
 * Missing, empty or unreadable input becomes 0, so a lookup by it runs with 0 instead of NaN.
 */
const number = (value: unknown) => Number(value) || 0;
const isSet = (value: unknown) => value === true || String(value) === '1' || value === 'true';

/**
 * Stricter than number: text such as 'abc', an infinite value or a negative one is refused, while
 * a missing amount counts as 0.
 */
function checkAmount(value: unknown): number {
  const amount = Number(value ?? 0);
  if (!Number.isFinite(amount) || amount < 0) throw new Refusal(200, 'The amount is not valid');
  return amount;
}

/**
 * Spread first in the three builders, so the fields written after it win and the rest keep these
 * defaults.
 */
const blank = {
  ...plainLine,
  accountTypeId: 0,
  countryId: 0,
  description: ['', ''] as Both,
  picture: '@/pictures/hands-1.png',
};

/** Titles of what is sold beside the catalogue's items; else the words that came with the request. */
function titleOf(item: Item | undefined, body: Fields): Both {
  const piece = seasonalPiece(number(body.AccountTypeId), number(body.CountryId));
  const addOn = body.Remarks === 'Add On' ? addOns.find(({ id }) => id === number(body.ItemId)) : undefined;
  const sent = textOf(body.ItemTitle) || textOf(body.ProjectName) || 'Donation';
  // The add-on comes first because its id may equal an account's: 1209 is both in addOns, and an
  // item found under that number would otherwise give the title.
  return addOn?.name ?? item?.title ?? piece?.title ?? [sent, sent];
}

function pictureFor(item: Item | undefined, body: Fields): string {
  const piece = seasonalPiece(number(body.AccountTypeId), number(body.CountryId));
  return item || piece
    ? pictureAddress(item ?? { scene: piece?.scene ?? 'hands', countryId: number(body.CountryId), picture: 1 })
    : blank.picture;
}

/** The basket line that a donation asks for. */
export function basketLine({ state }: Ask, body: Fields, donorId?: number): NewLine {
  // This must stay ahead of the price check below, which is not meant for payments on an existing
  // sponsorship. A guest has no donorId and is looked up as 0.
  if (settlesSponsorship(body)) return sponsorshipPayment(state.commitments.sponsorships(donorId ?? 0), body);
  const paidThroughId = number(body.PaidThroughId);
  // ItemId is tried first, then the account, so a donation to an account without an item of its
  // own still finds a price.
  const item = state.item(number(body.ItemId), paidThroughId) ?? state.item(number(body.AccountTypeId), paidThroughId);
  const isSponsorship = paidThroughId === PAID_THROUGH.sponsorship;
  const price = checkAmount(body.Amount);
  // What is left to pay for a project of one's own comes in any part.
  const isPart = !number(body.IsNew) && state.commitments.projects(donorId ?? 0).some(own => own.item === item);
  // A person's monthly help has a price that nobody can undercut; a whole project begins with a part of its own.
  const least = isSponsorship ? 1 : item?.isPrivate ? FIRST_PART : 0;
  // The check is on one unit, before count and months. A private project of 4500 has to begin with
  // 0.2 * 4500 = 900, unless isPart holds; a sponsorship needs its full price.
  if (item && price < least * item.price && !isPart) throw new Refusal(200, 'The amount is below the cost');
  const yearly = number(body.Months) === YEAR;
  const count = body.Count === undefined ? 1 : number(body.Count);
  // Amount is the total: 200 for 2 over 12 months gives 4800, and a furnishing cost of 300 is
  // added once, making 5100.
  return {
    ...blank,
    item,
    itemId: number(body.ItemId),
    paidThroughId,
    accountTypeId: number(body.AccountTypeId),
    countryId: number(body.CountryId),
    campaignId: number(body.CampaignId),
    title: titleOf(item, body),
    description: item ? categoryName(item) : blank.description,
    picture: pictureFor(item, body),
    amount: price * count * (yearly ? YEAR : 1) + (isSet(body.IncludeFurnishingCost) ? number(body.FurnishingCost) : 0),
    count: Math.max(count, 1),
    period: isSponsorship ? MONTHLY : ONCE,
    yearly: isSponsorship && yearly,
    isNew: isSet(body.IsNew),
    isMirel: Boolean(item?.inNameOf),
    projectName: textOf(body.ProjectName),
    inNameOf: textOf(body.InNameOf),
  };
}

/** A sadaqa or zakat of a category; the category says how often it is given. */
export function seasonalLine(state: State, body: Fields): NewLine {
  const tile = tileById(number(body.CategoryID));
  if (!tile) throw new Refusal(200, 'No such category');
  const account = state.item(tile.id === 510 ? 1203 : 1201);
  // The line keeps the category's number as itemId, while item and accountTypeId come from the
  // account that receives the money. A missing or zero Count is taken as 1.
  return {
    ...blank,
    item: account,
    itemId: tile.id,
    paidThroughId: number(body.PaidThroughId) || PAID_THROUGH.fund,
    accountTypeId: account?.accountTypeId ?? 0,
    countryId: number(body.CountryID),
    title: tile.name,
    description: countryOf(number(body.CountryID)).name,
    picture: `@/pictures/${tile.scene}-${tile.id}.png`,
    amount: checkAmount(body.Amount) * (number(body.Count) || 1),
    period: Math.max(tile.popup ?? ONCE, ONCE),
  };
}

/** Pieces of a seasonal account: so many, each at its price. */
export function pieceLine(body: Fields): NewLine {
  const count = number(body.Count) || 1;
  const piece = seasonalPiece(number(body.AccountTypeId), number(body.CountryId));
  // The price per piece is a minimum, so a donor may give more, and the higher cost is what gets
  // multiplied by the count.
  if (!piece || checkAmount(body.ItemCost) < piece.price) throw new Refusal(200, 'The amount is below the cost');
  return {
    ...blank,
    itemId: number(body.AccountTypeId),
    paidThroughId: PAID_THROUGH.fund,
    accountTypeId: number(body.AccountTypeId),
    countryId: number(body.CountryId),
    title: piece.title,
    description: countryOf(number(body.CountryId)).name,
    picture: pictureFor(undefined, body),
    amount: checkAmount(body.ItemCost) * count,
    count,
  };
}
