import { describe, expect, it } from 'vitest';
import { canPayByInstalments, planFigures } from '../giving/instalments';
import { getMenuDetailsList } from './kindMenu';
import { DonateAmount, DonationType, findProjTypeByPaidThroughId, getAboutProjectType } from './kinds';

describe('the kind of a donation', () => {
  it.each([
    ['a private project', { PaidThroughId: 4, IsPrivateProject: true }, 1, 1],
    ['a contribution project', { PaidThroughId: 4, IsPrivateProject: false }, 2, 2],
    ['a general donation with an amount', { PaidThroughId: 3, DefaultAmount: 25 }, 3, 3],
    ['a general donation without one', { PaidThroughId: 3, DefaultAmount: 0 }, 4, 4],
    ['a seasonal item', { PaidThroughId: 6 }, 5, 5],
    ['an assistance case', { PaidThroughId: 7 }, 6, 7],
    ['a sponsorship', { PaidThroughId: 1 }, 7, 6],
    ['something that takes no donation', { PaidThroughId: 5 }, 0, undefined],
    ['nothing yet', {}, 0, undefined],
  ])('is told for %s, and numbered differently on cards', (_name, item, kind, projectType) => {
    expect(DonationType(item, (item as { IsPrivateProject?: boolean }).IsPrivateProject)).toBe(kind);
    expect(findProjTypeByPaidThroughId(item)).toBe(projectType);
  });

  it('decides which amount the donate bar asks for', () => {
    const record = { Amount: 1, DefaultAmount: 2, RemainingAmount: 3 };
    expect([1, 2, 3, 4, 5, 6, 7].map(kind => DonateAmount(record, kind))).toEqual([1, 3, 2, 3, 2, 3, 3]);
    // Nothing has to remain of a month.
    expect([6, 7].map(kind => DonateAmount({ ...record, RemainingAmount: 0 }, kind))).toEqual([0, 1]);
  });

  it('explains itself from the menu of its page', () => {
    const opened: unknown[] = [];
    const navigation = { navigate: (...route: unknown[]) => opened.push(route) };
    const project = { PaidForId: 45001 };
    const entries = getMenuDetailsList(1, navigation, 'Details Private project_EN', project);
    for (const entry of entries) entry.onPress();

    const { title, desc: description } = getAboutProjectType(1);
    expect(title).toBe('Private projects');
    expect(opened).toEqual([
      ['Installement', { project }],
      ['ProjectTypeDescriptionModal', { title, description }],
    ]);
    expect(getMenuDetailsList(0, navigation, '')).toEqual([]);
  });
});

it('offers instalments from 3,000 riyals on', () => {
  expect([2999.99, 3000, '3000', 3000.5, undefined].map(canPayByInstalments)).toEqual([false, true, true, true, false]);
  expect(planFigures(3100)).toEqual({ deposit: 620, months: 12, monthly: expect.closeTo(206.67, 2) });
});
