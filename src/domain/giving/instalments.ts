/** From this sum on, in riyals, a private project can be paid by instalments. */
const smallestSum = 3000;
const months = 12;

export const canPayByInstalments = (amount: number | string | null | undefined): boolean =>
  Number(amount) >= smallestSum;

/** The least first payment: a fifth. */
export const lowestAdvance = (amount: number): number => amount / 5;

/** The rest, spread over the longest period. */
export const lowestMonthlyPayment = (amount: number): number => (amount - lowestAdvance(amount)) / months;

export const longestPeriod = months;
