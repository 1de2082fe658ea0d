/*
 * Maps the first word of an older link to a rule that makes a route and its parameters out of the
 * rest. Rules read the places behind the word through at, counted from 1, and one asks the service
 * first. A rule that returns undefined opens nothing.
 */
import { pick } from '../../localization/pick';
import type { DonationIcon } from '../../services/records/catalogue';
import type { LinkText } from './linkText';
import { casesMap, type Opening, type Rule, to } from './opening';
import { pageOf } from './tiles';
import { words } from './words';

const named = (category: DonationIcon) => ({ title: pick(category, 'CategoryName'), category });

/**
 * Written out here, so that its link opens without a question to the service.
 */
const sadaqat: DonationIcon = {
  CategoryId: 329,
  CategoryNameAr: 'الصدقات',
  CategoryNameEn: 'Sadakat',
  TabIndex: -1,
  PopupType: -1,
  InternalCategory: 3,
  Amount: 0,
  DonationTypeId: 0,
  SubTypeId: 0,
};

/**
 * The link carries the whole category, one field at each place. The values stay strings, and a
 * shorter link leaves the last fields undefined.
 */
const projects: Rule<LinkText> = ({ at }) => {
  const category = {
    CategoryId: at(1),
    TypeId: at(2),
    SubTypeId: at(3),
    InternalCategory: at(4),
    DonationTypeId: at(5),
    IsProject: at(6),
    CategoryNameAr: at(7),
    CategoryNameEn: at(8),
  };
  return to('Projects', { title: pick(category, 'CategoryName'), category });
};

/** What a category of the older pages opens. Most of their screens are gone. */
function openOlderTile(icon: DonationIcon): Opening {
  // A missing TabIndex counts as -1, which leads past the kinds to the checks for products and
  // plain categories.
  const kind = icon.TabIndex ?? -1;
  if (kind === 24) return to('WebView', { title: pick(icon, 'CategoryName'), url: pageOf(icon) });
  if (kind === 26) return to('Gift');
  if (kind === 29) return casesMap();
  // Has to follow the three kinds above: whatever else is numbered from 0 up ends here and opens
  // nothing.
  if (kind > -1 || icon.IsCoupon) return undefined;
  if (icon.IsProduct) {
    const name = pick(icon, 'CategoryName');
    return to('FastDonationModal', { item: { ...icon, ItemTitle: name, ItemDiscription: name } });
  }
  return icon.IsTerminal ? to('Projects', named(icon)) : to('SubCategory', { item: icon });
}

const category: Rule<LinkText> = async ({ at }, { api }) => {
  const icon = await api.GetDonationIconDetails(at(1) ?? '');
  return icon && openOlderTile(icon);
};

const nothing: Rule<LinkText> = () => undefined;

/** Words of the older pages whose screens are gone. */
const gone =
  '"periodicdonation" 1010campaign adahy1010 adahyprojects adahy nuvelo feedFasting RamadanBag FeMirel Pellu Ismere ' +
  'ramadan kafalFast kafalfast donationId donationid ramadanProject PersonalCompaigns compaigns search goodnessfeed ' +
  'dailySadaka loginhv donationicon';

/** The links that older campaigns carry. They share a few words with today's. */
export const olderWords: Partial<Record<string, Rule<LinkText>>> = {
  ...Object.fromEntries(gone.split(' ').map(word => [word, nothing])),
  // The id stands at the second place: project/8/40001 opens project 40001.
  project: ({ at }) => to('Project', { item: { ItemId: at(2) } }),
  projects,
  sadakat: () => to('SubCategory', { item: sadaqat }),
  Gift: () => to('Gift'),
  Cart: words.Cart,
  assistanceCasesMap: casesMap,
  pageByTabIndex: category,
};
