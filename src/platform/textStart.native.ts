/**
 * A fixed alignment, the same whichever way the language runs.
 */
export const textStart = 'left';
