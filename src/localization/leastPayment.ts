/** In QAR: no card takes less, and what donors read says so. */
export const LEAST_PAYMENT = 10;
