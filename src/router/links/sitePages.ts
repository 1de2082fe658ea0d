import { donationTypes } from '../../domain/common/kinds';
import type { WebServices } from '../../services/webServices';
import { settings } from '../../settings';
import { decodeText, type LinkText } from './linkText';
import { campaign, campaignCauses, giftStart, type Opening, type Rule, to, webPage } from './opening';

/** A page of the charity's web site. Its path and its query are in lower case. */
interface SitePage {
  path: string;
  query: Partial<Record<string, string>>;
  /** A value of the query in its own case. */
  exact(key: string): string | undefined;
}

const projects = 537;
const sadaqa = 509;
const sponsorships = 512;
const mirel = 539;
const adhaSadaqa = 703;

const icon =
  (iconId: number): Rule<SitePage> =>
  () => ({ iconId });

/** The filters of the project catalogue that the site's search has buttons for. */
const searchButtons = new Map([
  ['1', 'true/false'],
  ['2', 'false/true'],
  ['3', 'true/true'],
]);

const search: Rule<SitePage> = ({ query: { txtsearch, icn, countryid } }) => {
  const filters = icn && searchButtons.get(icn);
  if (filters) return { link: `halvera://pageByTabIndex/${projects}/${filters}` };
  if (icn) return { iconId: icn, options: { countryId: countryid } };
  return txtsearch ? to('SearchResults', { searchText: txtsearch }) : undefined;
};

const seasonal = async ({ query: { t, c, p, m, caid }, exact }: SitePage, api: WebServices): Promise<Opening> => {
  const item = await api.GetDonationDetails(exact('i') ?? '', t ?? '', p === 'true', c, undefined, caid);
  if (!item) return item;
  return to('AddToBasket', {
    DonationType: donationTypes.seasonal,
    item: { ...item, TitleAr: item.AccountName, image: item.Image, ContryNameEn: item.CountryName },
    productCardType: 1,
    hideGift: true,
    MotivatorID: m,
  });
};

const details: Rule<SitePage> = (page, { api }) => {
  const { t, c, p, m, caid, seas } = page.query;
  if (seas) return seasonal(page, api);
  const item = {
    ItemId: page.exact('i') ?? '',
    PaidThroughId: t,
    CountryId: c,
    IsPrivateProject: p === 'false',
    MotivatorID: m,
    CAID: caid,
  };
  return to('DonationDetails', { item });
};

const scan: Rule<SitePage> = ({ query }) =>
  to('GeneralSpecificDonation', { item: { IsNew: query.scanid, PopupType: query.mn } });

const standingOrder: Rule<SitePage> = ({ query }) => ({ iconId: query.icn || sadaqa });

/** The first row that matches decides. A path that begins with "*" is looked for anywhere in the page's path. */
const pages: [path: string, rule: Rule<SitePage>][] = [
  ['donation/details', details],
  ['donorprofile/mymirelprojectdetails', details],
  ['campaign/country', ({ query }, { api }) => campaignCauses(api, query.campaignid, { countryId: query.countryid })],
  ['campaign', ({ query }, { api }) => campaign(api, query.campaignid)],
  [
    'donation/thanksdonationsuccess',
    ({ exact }) => to('DonationInvoice', { item: { ReceiptId: exact('CheckOutId') }, defferedDeepLink: true }),
  ],
  ['donation/generaldonationsearch', search],
  ['donation/checkout', () => to('CartPage')],
  ['gift', (_page, circumstances) => giftStart(circumstances)],
  ['checkout/failedpayment', ({ exact }) => to('DonationsFailed', { item: { checkoutId: exact('DonationIds') } })],
  ['donation/mirel', icon(mirel)],
  ['donation/qrscanlogin', scan],
  ['donation/qrscanloginnew', scan],
  ['donation/projects', icon(projects)],
  ['*donation/mainaccountdetails', icon(projects)],
  ['donor-profile/create-new-standing-order', standingOrder],
  ['donation/dailysadaqa', standingOrder],
  [
    'seasonal/index',
    ({ query }) =>
      to('SeasonCompaign', { activeIndex: Number.parseInt(query.cat ?? '', 10) || 0, campaignId: query.id }),
  ],
  ['*donation/generaldonation2', icon(sadaqa)],
  ['*donation/sponsorship', icon(sponsorships)],
  ['adha/adhasadaqa/2', icon(adhaSadaqa)],
];

const matches = (path: string, row: string) => (row.startsWith('*') ? path.includes(row.slice(1)) : path === row);

const sections = ['ar/qa', 'en/qa', 'en/global'].map(section => settings.siteUrl + section);

const valueIn = (text: string, key: string) => new RegExp(`[?&]${key}=([^&]*)`, 'i').exec(text)?.[1];

export const isOnSite = ({ decoded }: LinkText) => sections.some(section => decoded.includes(section));

function readPage({ raw, decoded }: LinkText): SitePage {
  const rest = sections.reduce((text, section) => text.replace(`${section}/`, ''), decoded).toLowerCase();
  const [path = '', ...queries] = rest.split('?');
  const pairs = queries
    .join('?')
    .split('&')
    .map(pair => pair.split('='));
  return {
    path,
    query: Object.fromEntries(pairs.map(([key, value]) => [key, value])),
    exact: key => decodeText(valueIn(raw, key) ?? '') || valueIn(decoded, key),
  };
}

/** What a page of the charity's site is in the app; pages that it doesn't have open as they are. */
export const openSitePage: Rule<LinkText> = (link, circumstances) => {
  const page = readPage(link);
  const [, rule] = pages.find(([path]) => matches(page.path, path)) ?? [];
  return rule ? rule(page, circumstances) : webPage(link.raw);
};
