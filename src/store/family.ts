import { ActionTypes } from './actionTypes';

type TypeName = keyof typeof ActionTypes;
export type ActionType = (typeof ActionTypes)[TypeName];

/** The types of one request; some families lack one. */
export interface Family {
  started?: ActionType;
  success: ActionType;
  failed?: ActionType;
}

const endings = {
  started: ['_STARTED', '_START', '_REQUEST'],
  success: ['_SUCESS', '_SUCCESS'],
  failed: ['_FAILED'],
} as const;

/** What comes before the ending of a success. */
export type Stem = TypeName extends infer Name
  ? Name extends `${infer Start}${(typeof endings.success)[number]}`
    ? Start
    : never
  : never;

/** Types that do not even begin as the others of their request. */
const strays: Partial<Record<Stem, Partial<Family>>> = {
  REPORTS_KAFALA_FETCH: { started: 'REPORTS_FETCH_KAFALA_STARTED' },
  REPORTS_PROJECTS_FETCH: { started: 'REPORTS_PROJECT_FETCH_STARTED' },
  DAILY_SADAKA_FETCH: { failed: 'DAILY_SADAKA_FAILED' },
  CHECK_DAILY_SADAKA_FETCH: { failed: 'CHECK_DAILY_SADAKA_FAILED' },
  PAYMENTINSTALLMENTSCULATIONS_FETCH: { failed: 'PAYMENTINSTALLMENTSCALCULATIONS_FETCH_FAILED' },
};

/** Looks a request's types up among the declared ones, for their endings follow no rule; a ready family stays as it is. */
export function family(types: Stem | Family): Family {
  if (typeof types === 'object') return types;
  const stem = types;
  const declared = (member: keyof typeof endings) => {
    const ending = endings[member].find(each => `${stem}${each}` in ActionTypes);
    return ending && ActionTypes[`${stem}${ending}` as TypeName];
  };
  return {
    started: declared('started'),
    success: declared('success') as ActionType,
    failed: declared('failed'),
    ...strays[stem],
  };
}
