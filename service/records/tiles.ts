import { fields } from '../data/causes.ts';
import { countryOf } from '../data/countries.ts';
import type { Section } from '../data/home.ts';
import { type Item, PAID_THROUGH, remaining } from '../data/items.ts';
import { PAGE, type Tile } from '../data/tiles.ts';
import { DAY, isoDate } from '../dates.ts';
import { type Both, type Language, say } from '../language.ts';
import { itemCard } from './items.ts';

/** The programme's page shows its time where others have a picture. */
const BROADCAST: Both = ['كل ليلة بعد صلاة التراويح', 'Every night after the Taraweeh prayer'];

const SQUARE_PICTURES = new Set([3, 6]);

const menu = (tile: Tile, language: Language) =>
  [{ id: 0, name: ['الكل', 'All'] as const, color: '' }, ...Object.values(fields)].map(field => ({
    ...tile.kind,
    Name: say(field.name, language),
    Color: field.color,
    DonationTypeId: field.id,
    MostWaiting: false,
    IsHaveMirel: tile.more?.IsHaveMirel ?? false,
  }));

function picture(tile: Tile, language: Language, theme: number): string {
  if (tile.banner && theme === 4) return `@/pictures/wide-${tile.banner}-${language}.png`;
  if (tile.tab) return `@/pictures/line-${tile.tab}.svg`;
  return SQUARE_PICTURES.has(theme)
    ? `@/pictures/tile-${tile.scene}-${tile.id}.png`
    : `@/pictures/icon-${tile.scene}.svg`;
}

/** One tile as the home sections, the links and the category pages get it. */
export function tileRecord(tile: Tile, language: Language, theme = 0): Record<string, unknown> {
  const country = tile.countryId ? countryOf(tile.countryId) : undefined;
  const name = country?.name ?? tile.name;
  return {
    ...tile.kind,
    CategoryId: tile.id,
    CategoryNameAr: name[0],
    CategoryNameEn: name[1],
    ImagePath: country ? null : picture(tile, language, theme),
    Icon: tile.page === PAGE.taraweeh ? say(BROADCAST, language) : `@/pictures/icon-${tile.scene}.svg`,
    BackgroundImage: `@/pictures/${tile.scene}-${tile.id}.png`,
    Title: tile.heading ? say(tile.heading, language) : '',
    Description: tile.about ? say(tile.about, language) : '',
    DescriptionAr: tile.about?.[0] ?? '',
    PopupType: tile.popup,
    BackgroundColor: tile.background ?? '#F3F4F6',
    Color: tile.color ?? '#20365C',
    ShapeTypeId: tile.shape ?? 0,
    TabIndex: tile.page ?? -1,
    IsTerminal: Boolean(tile.kind),
    IsCoupon: false,
    IsProduct: false,
    IsMustLogin: false,
    PaidThroughId: tile.paidThroughId ?? 0,
    GeneralMenuCategories: tile.byField ? menu(tile, language) : [],
    SubDonationCategoryItem: tile.pair?.map(part => tileRecord(part, language)) ?? [],
    SearchCountryId: country?.id,
    SearchCountryNameAr: country?.name[0],
    SearchCountryNameEn: country?.name[1],
    ...tile.more,
  };
}

/** An urgent case as a tile: the tap opens the case itself. */
const caseTile = (item: Item, language: Language, now: number, index: number) => {
  const card = itemCard(item, language);
  return {
    CategoryId: item.id,
    CategoryNameAr: card.CategoryNameAr,
    CategoryNameEn: card.CategoryNameEn,
    ImagePath: `@/pictures/icon-${item.scene}.svg`,
    BackgroundColor: ['#EFECFA', '#FDE3E5', '#DFF5F3', '#FFF1D2'][index % 4],
    ShapeTypeId: 0,
    TabIndex: PAGE.details,
    AssistanceCaseId: item.caseNumber,
    AssistanceItemId: item.id,
    AssistanceCaseCountryId: item.countryId,
    MarketingEndDate: isoDate(now + (1.5 + index * 2) * DAY),
  };
};

const openCases = (items: Item[]) =>
  items.filter(item => item.paidThroughId === PAID_THROUGH.case && item.urgent && remaining(item) > 0).slice(0, 8);

export const sectionRecords = (sections: Section[], items: Item[], language: Language, now: number) =>
  sections.map(section => ({
    DonationClassificationName: say(section.name, language),
    DonationClassificationThemeId: section.theme,
    DonationCategories:
      section.theme === 13
        ? openCases(items).map((item, index) => caseTile(item, language, now, index))
        : section.tiles.map(tile => tileRecord(tile, language, section.theme)),
  }));
