import { ActionTypes } from './actionTypes';
import { FurtherActionTypes } from './furtherActionTypes';

const allTypes = { ...FurtherActionTypes, ...ActionTypes };

type TypeName = keyof typeof allTypes;
export type ActionType = (typeof allTypes)[TypeName];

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

/** Looks a request's types up among the declared ones: their endings follow no rule. */
export function family(stem: Stem): Family {
  const declared = (member: keyof typeof endings) => {
    const ending = endings[member].find(each => `${stem}${each}` in allTypes);
    return ending && allTypes[`${stem}${ending}` as TypeName];
  };
  return {
    started: declared('started'),
    success: declared('success') as ActionType,
    failed: declared('failed'),
  };
}
