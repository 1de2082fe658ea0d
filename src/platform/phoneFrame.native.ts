/** A phone is its own frame. */
export const startInPhone = (start: () => void): void => start();
