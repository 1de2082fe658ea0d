import { isRTL } from '../../platform/layoutDirection';
import { roundMoney } from '../../theme/format';
import type { LinkText } from './linkText';
import { campaign, campaignCauses, casesMap, giftStart, type Rule, to } from './opening';

const causes: Rule<LinkText> = ({ at }, { api }) =>
  campaignCauses(api, at(1), { mainListIndex: at(2), subListIndex: at(3), countryId: at(4) });

const category: Rule<LinkText> = ({ at }) => {
  const [iconId = '', almostDone, fewDirham, countryId, titleAr, titleEn] = [1, 2, 3, 4, 5, 6].map(at);
  return { iconId, options: { almostDone, fewDirham, countryId, titleAr, titleEn } };
};

const details: Rule<LinkText> = ({ at }) =>
  to('DonationDetails', {
    item: {
      ItemId: at(1),
      PaidThroughId: at(2),
      CountryId: at(3),
      IsPrivateProject: at(4) === 'true',
      MotivatorID: at(5),
    },
    CampaignId: at(6),
  });

/** A donation that the voice assistant has begun. Any web page can hold such a link too. */
const spokenDonation: Rule<LinkText> = ({ at }) => {
  const [category, amount] = [Number(at(1)), roundMoney(Number(at(2)))];
  if (!Number.isFinite(category) || !Number.isFinite(amount) || amount <= 0) return undefined;
  return to('ChoosePayementMethod', {
    amount,
    ids: '',
    checkBoxCredit: false,
    isFromSiriCommand: true,
    donationCategroyIdFrmSiri: category,
  });
};

/** The first word of the app's own links. Case counts. */
export const words: Partial<Record<string, Rule<LinkText>>> = {
  receipt: ({ at }) => to('DonationInvoice', { item: { ReceiptId: at(1), PayementType: at(2), amount: at(3) } }),
  failedreceipt: ({ at }) => to('DonationsFailed', { item: { checkoutId: at(1) } }),
  campaign: ({ at }, { api }) => campaign(api, at(1)),
  campaignCauses: causes,
  campaigncauses: causes,
  Gift: (_link, circumstances) => giftStart(circumstances),
  gift: (_link, circumstances) => giftStart(circumstances),
  goodnessfeed: ({ at }) => to('GoodnessFeedDetailsPage', { title: at(isRTL ? 2 : 3), storyId: at(1) }),
  Cart: () => to('CartPage'),
  assistanceCasesMap: casesMap,
  assistancecasesmap: casesMap,
  pageByTabIndex: category,
  pagebytabindex: category,
  DonationDetails: details,
  donationdetails: details,
  search: ({ at }) => to('SearchResults', { searchText: at(1) }),
  DeleteAccount: () => to('DeleteAccount'),
  Siri: (_link, { siriLang }) => to('siriOnboardStep1', { siriLang }),
  Recommandation: () => to('Recommandation'),
  siriInitaitedCall: spokenDonation,
  Calendar: () => to('CalendarSubscribe'),
  calendar: () => to('CalendarSubscribe'),
};
