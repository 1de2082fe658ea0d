/**
 * An empty style, which sets no minimum width on phones.
 */
export const wholeWords = {};
