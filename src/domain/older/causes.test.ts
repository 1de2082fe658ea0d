import { expect, test } from 'vitest';
import { getInsiderProductTaxonomy } from './causes';

test('a taxonomy holds what is named, and an empty English category hides the other', () => {
  expect(getInsiderProductTaxonomy({ CategoryName: 'Water', Level2: 'Wells' })).toEqual(['Water', 'Wells']);
  expect(getInsiderProductTaxonomy({ CategoryNameEn: '', CategoryName: 'Water', TagAccountNameLevel1: '' })).toEqual(
    [],
  );
});
