import { expect, test } from 'vitest';
import { suggestionsFor } from './suggestions';

const known = [{ Title: 'Water' }, { Title: 'water station' }, { Title: 'Clean water' }, { Title: 'ماء زمزم' }, {}];

test.each([
  ['w', []],
  ['WA', ['Water', 'water station']],
  ['water s', ['water station']],
  [' wa', []],
  ['ما', ['ماء زمزم']],
])('typing %j suggests %j', (typed, titles) => {
  expect(suggestionsFor(typed, known).map(({ Title }) => Title)).toEqual(titles);
});
