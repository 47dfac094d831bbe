/** The text of an HTML fragment. Nothing in it loads or runs, because its document is never shown. */
export const stripTags = (html: string) =>
  new DOMParser().parseFromString(html, 'text/html').body.textContent ?? '';
