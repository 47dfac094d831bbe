import { withScheme } from 'lib/url';

/** Appends the `q` of a query string to the URL, escaping only what would change its meaning. */
export function alternateSearchUrl(linkUrl: string, search: string) {
  const text = new URLSearchParams(search).get('q') ?? '';
  return withScheme(linkUrl) + text.replace(/[%&#+]/g, encodeURIComponent);
}
