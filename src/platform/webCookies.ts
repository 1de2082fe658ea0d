export interface WebCookies {
  /** Signs out of the web pages that the app has shown. Nobody waits for it. */
  clear(): void;
}

/** In a browser the charity's pages come from the app's own address. */
export const webCookies: WebCookies = {
  clear() {
    // biome-ignore lint/suspicious/noDocumentCookie: browsers have nothing newer for pages without HTTPS
    for (const cookie of document.cookie.split('; ')) document.cookie = `${cookie.split('=')[0]}=; path=/; max-age=0`;
  },
};
