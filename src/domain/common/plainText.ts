/** The words of a text that the service sends as markup. */
export const plainText = (markup: string | null | undefined): string =>
  (markup ?? '')
    .replace(/<[^>]+>/g, '')
    .replaceAll('&quot;', '"')
    .replaceAll('&amp;', '&')
    .replaceAll('&nbsp;', ' ')
    .trim();
