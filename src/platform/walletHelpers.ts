export * from '@rnw-community/shared';

/** The one that the published release lacks. */
export const isDecimalMonetaryValue = (value: string): boolean => /^-?\d+(\.\d+)?$/.test(value);
