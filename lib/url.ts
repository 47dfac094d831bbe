/** Parses a URL; undefined if it is invalid. A relative URL needs `page` as its base. */
export function parseUrl(url: string, page?: string): URL | undefined {
  try {
    return new URL(url, page);
  } catch {
    return undefined;
  }
}

/** Parses a URL that may be relative. Its host is then a dummy. */
export const parseAnyUrl = (url: string) => parseUrl(url, 'https://page.invalid');

/**
 * Completes a URL that was typed without its scheme. "tea.example/menu" would be relative, and so
 * open a page of the app. Paths stay relative.
 */
export const withScheme = (url: string) =>
  url.trim().replace(/^(?=[\p{L}\w-]+(\.[\p{L}\w-]+)+(:\d+)?([/?#]|$))/u, 'https://');

const SAFE_SCHEMES = ['http:', 'https:', 'mailto:', 'tel:'];

/** Whether a user-supplied URL is http(s), mailto or tel, and so cannot run code. */
export const isSafeUrl = (url: string): boolean =>
  SAFE_SCHEMES.includes(parseAnyUrl(url)?.protocol ?? '');

/** Whether a URL has the same scheme, host and port as `server`. */
export function isOnServer(url: string, server: string): boolean {
  const [page, home] = [parseUrl(url), parseUrl(server)];
  return Boolean(page?.host) && page?.protocol === home?.protocol && page?.host === home?.host;
}

/** Appends query parameters to a URL. */
export function appendParamToUrl(
  url: string,
  params: Record<string, string | number> = {},
): string {
  const query = Object.entries(params)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&');
  return query ? `${url}${url.includes('?') ? '&' : '?'}${query}` : url;
}
