export type Query = Record<string, string | null | (string | null)[]>;

/** Parses a query string; a name without "=" becomes null, a repeated name an array. */
function parseQuery(text: string): Query {
  const values = new Map<string, (string | null)[]>();
  for (const pair of text.replace(/^\?/, '').split('&')) {
    for (const [name, value] of new URLSearchParams(pair)) {
      values.set(name, [...(values.get(name) ?? []), pair.includes('=') ? value : null]);
    }
  }
  return Object.fromEntries(
    [...values].map(([name, [first = null, ...more]]) => [
      name,
      more.length ? [first, ...more] : first,
    ]),
  );
}

interface UrlParts {
  pathname: string;
  search: string;
  hash: string;
}

/** Parses a location's query, which is in `pathname` if it was pushed as part of the path. */
export function locationQuery({ pathname, search }: Pick<UrlParts, 'pathname' | 'search'>): Query {
  const [, inPath = ''] = /\?([^#]*)/.exec(pathname) ?? [];
  return parseQuery(search || inPath);
}

/**
 * A location's query with the values left form-encoded ("a+b"). An empty "q" falls back to the
 * hash, because in "/search?q=#news" the browser parses the hashtag as the fragment.
 */
export function encodedQuery({ search, hash }: Pick<UrlParts, 'search' | 'hash'>) {
  const pairs = new URLSearchParams(search).toString().split('&').filter(Boolean);
  const query: Record<string, string> = Object.fromEntries(pairs.map((pair) => pair.split('=')));
  return query.q === '' && hash ? { ...query, q: hash } : query;
}
