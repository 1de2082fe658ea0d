/** The page of a long menu that the donor has scrolled to, from 1 on; nothing past the last whole page. */
export function scrolledPage(offset: number, contentHeight: number, pageHeight: number): number | undefined {
  const page = Math.max(1, Math.ceil(offset / pageHeight));
  return page > Math.max(1, Math.round(contentHeight / pageHeight)) ? undefined : page;
}
