/** What the recogniser heard, as a search takes it: letters and digits of any script, and the blanks between them. */
export const spokenText = ([likeliest = '']: readonly string[]): string =>
  likeliest.trim().replace(/[^\p{L}\p{N} ]/gu, '');
