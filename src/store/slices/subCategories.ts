/*
 * Defines three slices for levels of subcategories, each filled straight from replies by loads.
 * They repeat the field name subCategoryList, but separate request families keep their contents
 * apart.
 */
import type { DonationClassification, DonationIcon } from '../../services/records/catalogue';
import { slice } from '../slice';

export const subCategory = slice(
  { subCategoryList: [] as DonationClassification[], pageLoading: true, pageLoadingError: false },
  ({ loads }) => loads('SUBCATEGORY_FETCH', { subCategoryList: 'subCategory' }),
);

export const customSubCategory = slice(
  { subCategoryList: [] as DonationIcon[], pageLoading: true, pageLoadingError: false },
  ({ loads }) => loads('CUSTOM_SUBCATEGORY_FETCH', { subCategoryList: 'subCategory' }),
);

/**
 * Three lists share one pair of page flags here. The SUB_SUBCATEGORY_ECECTRONIC_FETCH reply also
 * carries its rows in subCategory, yet they go to a list of their own and leave subCategoryList
 * alone.
 */
export const subSubCategory = slice(
  {
    subCategoryList: [] as DonationIcon[],
    subsubElectronicCategoryList: [] as DonationIcon[],
    subCategoryBottomTabList: [] as DonationIcon[],
    pageLoadingError: false,
    pageLoading: true,
    refreshing: false,
  },
  ({ loads }) => ({
    ...loads('SUB_SUBCATEGORY_FETCH', { subCategoryList: 'subCategory' }),
    ...loads('SUB_SUBCATEGORY_BOTTOM_TAB__FETCH', { subCategoryBottomTabList: 'subCategoryBottomTab' }),
    ...loads('SUB_SUBCATEGORY_ECECTRONIC_FETCH', { subsubElectronicCategoryList: 'subCategory' }),
  }),
);
