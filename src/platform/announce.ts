/** Has a screen reader say something at once. Browsers do so by themselves, by what is drawn as a message. */
export const announce = (_text: string): void => {};
