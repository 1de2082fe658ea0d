import type { DonationIcon, MenuCategory } from '../../services/records/catalogue';
import type { Id, Optional } from '../../services/records/replies';
import { type FilterOffer, filterOffer, type ProductFilterState, refinements } from './catalogueFilters';

/** Links bring it as a text. */
type LinkFlag = boolean | string | null;

export interface ProjectCardsPageParams {
  title: string;
  category: DonationIcon;
  countryId?: Id;
  almostDone?: LinkFlag;
  fewDirham?: LinkFlag;
  /** Lists the campaigns in honour of somebody. */
  isMirel?: boolean;
  /** The donor picks a project for such a campaign. */
  isSubMirel?: boolean;
  isCreateMirelCampaign?: boolean;
  /** The category of the private projects that stand beside these. */
  privateCategoryData?: DonationIcon;
}

/** What a menu tab, or else the category itself, lists. */
export type Contents = Pick<
  MenuCategory,
  'TypeId' | 'SubTypeId' | 'DonationTypeId' | 'InternalCategory' | 'MostWaiting'
>;

/** Everything that decides which causes a catalogue shows. */
export interface CatalogueInputs {
  contents: Contents;
  isTabbed: boolean;
  filter: ProductFilterState;
  txtSearch?: string;
  /** From the link that opened the catalogue. */
  almostDone?: boolean;
  fewDirhams?: boolean;
  /** Campaigns that raise money for a project. */
  isFundraising?: boolean;
  isSubMirel?: boolean;
}

/** What made the catalogue ask for its first page. */
export type Occasion = 'opening' | 'tab' | 'refined';

export const isSet = (flag: LinkFlag | undefined): boolean => Boolean(flag) && flag !== 'false';

/** The tabs of a category; one with a type of its own has none, whatever it carries. */
export const menuTabsOf = ({ DonationTypeId, GeneralMenuCategories }: DonationIcon): MenuCategory[] =>
  String(DonationTypeId) === '0' ? (GeneralMenuCategories ?? []) : [];

export const openingContents = (category: DonationIcon): Contents => menuTabsOf(category)[0] ?? category;

/** Campaigns in somebody's honour can't be told apart in a list that holds nothing else. */
export function catalogueOffer({ TypeId, SubTypeId }: Contents, isMirel?: boolean): FilterOffer {
  const offer = filterOffer('catalogue', `${TypeId}-${SubTypeId}`);
  return isMirel ? { ...offer, mirel: false } : offer;
}

const NO_LIMIT = 10000000;
const prices = ({ minPrice, maxPrice }: ProductFilterState) => [minPrice, maxPrice === 250000 ? NO_LIMIT : maxPrice];

/** Only what a plain category opens with comes without a price range, on every page of it. */
const comesAtAnyPrice = ({ isTabbed }: CatalogueInputs, occasion: Occasion) => occasion === 'opening' && !isTabbed;

const contentsFields = ({ TypeId, SubTypeId, DonationTypeId, InternalCategory }: Contents) =>
  [null, TypeId ?? null, SubTypeId ?? null, DonationTypeId ?? null, InternalCategory ?? null] as const;

const marks = ({ almostDone, contents, isFundraising, fewDirhams, filter }: CatalogueInputs) =>
  [
    almostDone || Boolean(contents.MostWaiting),
    Boolean(isFundraising),
    Boolean(fewDirhams),
    ...refinements(filter),
  ] as const;

/** How many causes a full page has. */
export const PAGE_SIZE = 60;

/** A page of the list, with the fields in the order of its request. */
export function listQuery(inputs: CatalogueInputs, occasion: Occasion, pageIndex = 0) {
  const { filter, isSubMirel, txtSearch } = inputs;
  const [minPrice, maxPrice] = comesAtAnyPrice(inputs, occasion) ? [0, 0] : prices(filter);
  const sortOrder: Optional = isSubMirel && occasion !== 'refined' ? true : filter.sortBy;
  const [almostDone, ...otherMarks] = marks(inputs);
  return [
    ...contentsFields(inputs.contents),
    filter.countryId,
    minPrice,
    maxPrice,
    pageIndex,
    sortOrder,
    almostDone,
    ...otherMarks,
    txtSearch,
  ] as const;
}

/** How many there are in all of what the list shows. */
export function countQuery(inputs: CatalogueInputs, occasion: Occasion) {
  const { filter, txtSearch } = inputs;
  const [minPrice, maxPrice] = comesAtAnyPrice(inputs, occasion) ? [] : prices(filter);
  return [
    ...contentsFields(inputs.contents),
    filter.countryId,
    minPrice,
    maxPrice,
    ...marks(inputs),
    txtSearch,
    filter.sortBy,
  ] as const;
}
