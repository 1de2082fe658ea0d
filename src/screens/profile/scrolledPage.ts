/** The page of a long menu that the donor has scrolled to, from 1 on; past the last whole page it stays what it was. */
export function scrolledPage(offset: number, contentHeight: number, pageHeight: number, now: number): number {
  const page = Math.max(1, Math.ceil(offset / pageHeight));
  return page > Math.max(1, Math.round(contentHeight / pageHeight)) ? now : page;
}
