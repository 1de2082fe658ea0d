/** From this sum on, in riyals, a private project can be paid by instalments. */
const smallestSum = 3000;

export const canPayByInstalments = (amount: number | string | undefined): boolean => Number(amount) >= smallestSum;

/** In months. */
export const longestPeriod = 12;

/** How a sum is paid: something at once, the rest month by month. */
export interface PlanFigures {
  deposit: number;
  months: number;
  monthly: number;
}

/** What a donor pays when. Unless told otherwise it is as little as possible: a fifth at once, the rest over a year. */
export const planFigures = (
  amount: number,
  { months = longestPeriod, deposit = amount / 5 }: Partial<Omit<PlanFigures, 'monthly'>> = {},
): PlanFigures => ({ deposit, months, monthly: (amount - deposit) / months });
