/**
 * Draws nothing: it returns null whatever `onOpenLink` it is given.
 */
export const HeaderLogo = (_: { onOpenLink(link: string): void }) => null;
