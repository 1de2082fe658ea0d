import type { Family, Stem } from '../../store/family';
import { request } from '../../store/request';

export const fetchSubCategory = request(
  'SUBCATEGORY_FETCH',
  ({ api }) => api.GetDonationSubClassifications,
  subCategory => ({ subCategory }),
);

/** Loads the tiles of a category's first section. */
export const tiles = (types: Stem | Family, field = 'subCategory') =>
  request(
    types,
    ({ api }) => api.GetDonationSubClassifications,
    ([section]) => ({ [field]: section?.DonationCategories ?? [] }),
  );

export const fetchCustomSubCategory = tiles('CUSTOM_SUBCATEGORY_FETCH');

/** Four searches that fill one list: the newest of them all decides. */
export const SEARCHED = { place: 'searched projects' };

export const fetchMosques = request(
  'MOSQUES_FETCH',
  ({ api }) => api.GetDonorDonationListSearchNew,
  mosques => ({ mosques }),
  SEARCHED,
);

export const fetchNonSponosored = request(
  'MOSQUES_FETCH',
  ({ api }) => api.SerachNonSponosored,
  mosques => ({ mosques }),
  SEARCHED,
);
