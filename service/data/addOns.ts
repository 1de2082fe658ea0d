import type { Both } from '../language.ts';
import { UNRESTRICTED } from './countries.ts';

/** Small donations offered beside a larger one. */
export const addOns: { id: number; accountTypeId: number; countryId: number; name: Both; amount: number }[] = [
  { id: 2001, accountTypeId: 1207, countryId: 115, name: ['وجبات لأسرة', 'Meals for a family'], amount: 25 },
  {
    id: 1209,
    accountTypeId: 1209,
    countryId: 111,
    name: ['دفاتر وأقلام لطفل', 'Pens and notebooks for a child'],
    amount: 15,
  },
  { id: 2003, accountTypeId: 1211, countryId: UNRESTRICTED, name: ['سهم في بئر', 'A share in a well'], amount: 10 },
];
