import { isRTL } from '../platform/layoutDirection';

type Bilingual<Field extends string> = { readonly [Key in `${Field}Ar` | `${Field}En`]?: unknown };

/** The field of a bilingual pair (`TitleAr`, `TitleEn`) that the donor reads. */
export function pick<Field extends string, Row extends Bilingual<Field>>(
  row: Row,
  field: Field,
): Row[`${Field}Ar`] | Row[`${Field}En`] {
  return row[`${field}${isRTL ? 'Ar' : 'En'}`];
}

/** The picture of a bilingual pair; the Arabic one serves where the English one is missing. */
export function pickImage<Field extends string, Row extends Bilingual<Field>>(
  row: Row,
  field: Field,
): Row[`${Field}Ar`] | Row[`${Field}En`] {
  return pick(row, field) || row[`${field}Ar`];
}
