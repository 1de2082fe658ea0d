/** Phone numbers and addresses read from left to right in Arabic too, with a plus sign in front. */
export const leftToRight = (text: string): string => `\u2066${text}\u2069`;
