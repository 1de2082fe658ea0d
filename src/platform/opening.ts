/** Runs each time that somebody opens the app, before its first drawing. A browser does so with the code. */
export const onOpening = (begin: () => void): void => begin();
