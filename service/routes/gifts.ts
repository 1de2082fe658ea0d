import { type Ask, Refusal, type Routes, textOf } from '../ask.ts';
import { countryOf, UNRESTRICTED } from '../data/countries.ts';
import { GENERAL, giftAccounts, type Person } from '../data/gifts.ts';
import { pictureAddress, remaining } from '../data/items.ts';
import { phases } from '../data/texts.ts';
import { isoDate, shortDate } from '../dates.ts';
import { refusalBody } from '../faults.ts';
import { type Both, say } from '../language.ts';
import { categoryName } from '../records/items.ts';
import { digits } from '../state/accounts.ts';
import { readIds, sum } from '../state/baskets.ts';
import type { Gift, MirelCampaign } from '../state/gifts.ts';

/** What a person writes reads alike in both languages. */
const written = (text: unknown): Both => [textOf(text), textOf(text)];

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
  if (!lines.length || !textOf(body.RecieverName) || !digits(textOf(body.RecieverMobileNumber)))
    return refusalBody(say(['بيانات الهدية غير مكتملة', 'The gift lacks some details'], ask.language('languageId')));
  for (const line of lines) line.isGift = true;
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

const common = (gift: Gift, ask: Ask) => ({
  ...side('Reciever', gift.to, ask),
  Amount: gift.amount,
  HideAmount: gift.hideAmount,
  GiftedDate: shortDate(gift.at),
  DonationName: say(gift.title, ask.language('languageId')),
});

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
  const gift = ask.state.gifts.of(donor).find(({ id }) => id === ask.number('giftId'));
  if (!gift) return refusalBody('No such gift');
  const Message = say(gift.message, ask.language('languageId'));
  return { IsSuccess: true, Data: { ...common(gift, ask), ...side('Donor', gift.from, ask), Message } };
}

function gifts(ask: Ask) {
  const donor = ask.donor(ask.text('donorId'));
  const all = ask.state.gifts.of(donor);
  const isSent = (gift: Gift) => gift.donorId === donor.donorId;
  return {
    IsSuccess: true,
    SentGifts: all.filter(isSent).map(gift => summary(gift, ask)),
    RecievedGifts: all.filter(gift => !isSent(gift)).map(gift => summary(gift, ask)),
  };
}

/** A campaign in somebody's honour, for a project that the donor has chosen. */
function createMirel(ask: Ask) {
  const { donorId } = ask.donor(ask.text('donorId'));
  const { body, state } = ask;
  const accountTypeId = Number(body.AccountTypeId);
  const item = state.items.find(
    entry => entry.template?.id === Number(body.TemplateId) && entry.countryId === Number(body.CountryId),
  );
  if (!item || !textOf(body.InNameOf) || !textOf(body.ProjectName))
    return refusalBody(say(['أكمل بيانات الحملة', 'Please complete the campaign'], ask.language('languageId')));
  const campaign = state.gifts.addMirel({
    donorId,
    item,
    accountTypeId,
    name: textOf(body.ProjectName),
    inNameOf: textOf(body.InNameOf),
    about: textOf(body.CampaignDescription),
    picture: textOf(body.File) || pictureAddress(item),
  });
  return { Success: true, Data: campaign.id, Message: '' };
}

function mirelOf(ask: Ask, donorId: unknown, id: unknown): MirelCampaign {
  const donor = ask.donor(donorId);
  const campaign = ask.state.gifts.mirelOf(donor.donorId).find(entry => entry.id === Number(id));
  if (!campaign) throw new Refusal(404, 'No such campaign');
  return campaign;
}

function editMirel(ask: Ask) {
  const campaign = mirelOf(ask, ask.text('donorId'), ask.body.projectId);
  campaign.inNameOf = textOf(ask.body.inNameOf) || campaign.inNameOf;
  campaign.about = textOf(ask.body.campaignDescription);
  if (textOf(ask.body.File)) campaign.picture = textOf(ask.body.File);
  return { Success: true, Message: '' };
}

const FIRST: Both = ['الأولى', 'First'];

function mirelDetails(ask: Ask) {
  const language = ask.language('languageId');
  const { id, item, accountTypeId, name, inNameOf, about, picture } = mirelOf(
    ask,
    ask.text('donorId'),
    ask.text('projectId'),
  );
  return {
    Success: true,
    Data: {
      Project: {
        ProjectId: id,
        DefaultAccountImage: picture,
        ProjectDefaultImageURL: pictureAddress(item),
        InNameOfType: say(['إهداء إلى', 'In honour of'], language),
        InNameOf: inNameOf,
        Description: say(item.about, language),
        MirelProjectsList: [{ InNameOf: inNameOf, ProjectDescription: about }],
        ProjectName: name,
        AccountNameLevel1: say(categoryName(item), language),
        ProjectTypeArName: categoryName(item)[0],
        Paid: item.isPrivate ? 0 : item.paid,
        Remaining: item.isPrivate ? item.price : remaining(item),
        Cost: item.target,
        ProjectStatusId: 0,
        PhasesCount: phases.length,
        CurrentPhase: 1,
        CurrentPhaseName: say(phases[0] as Both, language),
        CurrentPhaseOrdinalAr: FIRST[0],
        CurrentPhaseOrdinalEn: FIRST[1],
        NoOfBeneficiary: item.template?.people ?? 0,
        CountryId: item.countryId,
        CountryArName: countryOf(item.countryId).name[0],
        Goals: say(item.about, language),
        Latitude: '',
        Longitude: '',
        AccountTypeId1: accountTypeId,
        AccountTypeId3: accountTypeId,
      },
    },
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
    const newest = ask.state.gifts.of(donor).find(({ donorId }) => donorId !== donor.donorId);
    return { IsSuccess: Boolean(newest), Data: newest?.id ?? 0 };
  },
  'POST api/Donations/CreateMirelCampaign': createMirel,
  'POST api/Account/EditMirelCampaign': editMirel,
  'GET api/Account/GetDonorMirel': ask => {
    const { donorId } = ask.donor(ask.text('donorId'));
    return {
      Success: true,
      Data: ask.state.gifts.mirelOf(donorId).map(({ id, name, inNameOf, picture, at }) => ({
        ProjectId: id,
        Name: name,
        InNameOf: inNameOf,
        ProjectDefaultImageURLValue: picture,
        IsActive: true,
        DateCreated: isoDate(at),
      })),
    };
  },
  'GET api/Account/GetMirelDetails': mirelDetails,
};
