/*
 * Takes requests for a visit to a donor or for goods to be collected. Both get their numbers from
 * the same counter in the state: a visit is stored with its position, a collection under the
 * donor's number, where the route for pending requests finds it again. A request that cannot be
 * met ends in a Refusal with a text from one shared table.
 */
import { type Ask, Refusal, type Routes } from '../ask.ts';
import { type Both, inBoth, say } from '../language.ts';

/**
 * The position gives each kind its DonationTypeId, from 1 for clothes to 5 for household goods, so
 * inserting a kind in the middle would renumber those after it.
 */
const GOODS: Both[] = [
  ['ملابس', 'Clothes'],
  ['أثاث', 'Furniture'],
  ['أجهزة كهربائية', 'Electrical appliances'],
  ['كتب وألعاب', 'Books and toys'],
  ['أدوات منزلية', 'Household goods'],
];

/** Why nobody comes. */
const REASONS = {
  incomplete: ['يرجى تحديد ما نجمعه ومن أين.', 'Please say what to collect, and where.'],
  underWay: ['نحن في الطريق إليك بالفعل.', 'We are already on our way to you.'],
  tooFar: ['الخدمة داخل قطر فقط.', 'Only inside Qatar.'],
} satisfies Record<string, Both>;

/**
 * Carries status 200, so a client has to read the body to see that it was refused.
 */
const refusal = (reason: keyof typeof REASONS) => new Refusal(200, inBoth(REASONS[reason]));

/**
 * The limits themselves lie outside: longitude 51.5 with latitude 25.3 passes, longitude 50.7 does
 * not.
 */
const isInCountry = ({ longitude, latitude }: { longitude: number; latitude: number }) =>
  longitude > 50.7 && longitude < 51.7 && latitude > 24.4 && latitude < 26.2;

/** Somebody comes for what a person wants to give away; one request at a time. */
function requestCollection(ask: Ask) {
  const { DonorId, Phone, KESHDonationTypeIds } = ask.body;
  const donor = ask.donorOrGuest(DonorId);
  if (!Phone || !KESHDonationTypeIds) throw refusal('incomplete');
  // A guest has no donor number, so neither this check nor the entry below applies to one.
  if (donor && ask.state.collections.has(donor.donorId)) throw refusal('underWay');
  const order = ask.state.nextId();
  if (donor) ask.state.collections.set(donor.donorId, order);
  return { IsSuccess: true, Data: order, Message: '' };
}

export const collectorRoutes: Routes = {
  'GET api/Collector/DonorRequestAgent': ask => {
    const { donorId } = ask.donor(ask.text('DonorId'));
    const request = { donorId, longitude: ask.number('Long'), latitude: ask.number('Lat') };
    // Checked before the push, so a refused position leaves no visit behind.
    if (!isInCountry(request)) throw refusal('tooFar');
    ask.state.visits.push(request);
    return { IsSuccess: true, RequestId: ask.state.nextId() };
  },
  'GET api/collector/GetDonorPendingKESHRequest': ask =>
    ask.state.collections.get(ask.donorOrGuest(ask.text('DonorId'))?.donorId ?? 0) ?? 0,
  'GET api/collector/GetKESHDonationTypes': ask =>
    GOODS.map((name, index) => ({
      $id: String(index + 1),
      DonationTypeId: index + 1,
      DonationName: say(name, ask.language('LanguageId')),
    })),
  'POST api/collector/AddNewKESHRequest': requestCollection,
};
