import { appStrings } from '../../localization/strings';
import type { ColorName } from '../../theme/colors';
import { type projectTypes, rowOfCard } from '../common/kinds';
import type { ProductSource } from '../common/productIdentity';

export const renderTagcolor = (projectType?: projectTypes): ColorName =>
  rowOfCard(projectType)?.tag[0] ?? 'Primary_200';
export const renderTagTextcolor = (projectType?: projectTypes): ColorName => rowOfCard(projectType)?.tag[1] ?? 'Black';

export function getAmountTitleBasedOnProjectType(projectType?: projectTypes): string | undefined {
  const caption = rowOfCard(projectType)?.captions.form;
  return caption && appStrings.projects[caption];
}

/** Category, account and type, as far as the record names them. */
export function getInsiderProductTaxonomy(item: ProductSource | null | undefined): string[] {
  if (!item) return [];
  const entries = [item.CategoryNameEn ?? item.CategoryName, item.TagAccountNameLevel1, item.TypeNameEn ?? item.Level2];
  return entries.filter((entry): entry is string => Boolean(entry));
}
