/*
 * Checks the pure helpers behind the campaign pages: what is shared, where the project lies, how
 * many phases it has and which chosen project counts. No component is rendered.
 */
import { expect, test } from 'vitest';
import { phasesOf, placeOf, shareOf } from './campaign';
import { projectOf } from './chosenProject';

/**
 * The least that the helpers are given; each case spreads its own fields over it.
 */
const campaign = {
  ProjectId: 49002,
  InNameOf: 'My mother',
  DefaultAccountImage: 'well.png',
  ShareLinkEn: 'https://a.b/c',
};

test('a campaign is shared by the name of the loved one, also when it has no entry of its own', () => {
  const entry = { InNameOf: 'Maryam', ProjectDescription: 'Help us' };
  for (const [MirelProjectsList, name] of [
    [[entry], 'Maryam'],
    [[], 'My mother'],
    [undefined, 'My mother'],
  ] as const) {
    // The copy turns the readonly tuple from `as const` into a mutable array, and the `&&` keeps
    // the undefined case undefined.
    const { item } = shareOf({ ...campaign, MirelProjectsList: MirelProjectsList && [...MirelProjectsList] });
    expect(item).toMatchObject({ ArName: name, EnName: name, ImageEN: 'well.png', ShareLinkEn: 'https://a.b/c' });
  }
});

// Coordinates arrive as strings. A latitude of '0' is treated like a missing one, so both have to
// be present and other than zero.
test.each([
  [
    { Latitude: '13.18', Longitude: '30.22' },
    { latitude: 13.18, longitude: 30.22 },
  ],
  [{ Latitude: '13.18', Longitude: '' }, undefined],
  [{ Latitude: '0', Longitude: '30.22' }, undefined],
  [{}, undefined],
])('the place of %j', (fields, place) => expect(placeOf({ ...campaign, ...fields })).toEqual(place));

test.each([
  [{ PhasesCount: 4, CurrentPhase: 2, ProjectStatusId: 2 }, 4],
  [{ PhasesCount: 4, ProjectStatusId: 1 }, undefined],
  [{ PhasesCount: 0 }, undefined],
  [{}, undefined],
])('the phases of %j', (fields, count) => expect(phasesOf({ ...campaign, ...fields })?.phasesCount).toBe(count));

test('a card that was chosen in a list counts more than the project whose page is open', () => {
  const item = { TemplateId: 4500, AccountTypeId: 311, CountryId: 113 };
  const fromDonateNow = { ItemId: 45008, AccountTypeId: 312, CountryId: 104 };
  expect(projectOf({ item })).toEqual(item);
  // The card's `ItemId` comes out as `TemplateId`, so 45008 replaces 4500, and the type and
  // country come from the card as well.
  expect(projectOf({ item, fromDonateNow })).toEqual({ TemplateId: 45008, AccountTypeId: 312, CountryId: 104 });
});
