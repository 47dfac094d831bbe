export type Query = Record<string, string | null | (string | null)[]>;

/** The names and values of a query; a name without "=" gives null, a repeated one a list. */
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

interface Address {
  pathname: string;
  search: string;
  hash: string;
}

/** An address's query, or the one inside its path when it was pushed as one path text. */
export function locationQuery({ pathname, search }: Pick<Address, 'pathname' | 'search'>): Query {
  const [, inPath = ''] = /\?([^#]*)/.exec(pathname) ?? [];
  return parseQuery(search || inPath);
}

/**
 * An address's query with the values left form-encoded ("a+b"). An empty "q" takes the fragment: in
 * "/search?q=#news" the browser sees the hashtag as one.
 */
export function encodedQuery({ search, hash }: Pick<Address, 'search' | 'hash'>) {
  const pairs = new URLSearchParams(search).toString().split('&').filter(Boolean);
  const query: Record<string, string> = Object.fromEntries(pairs.map((pair) => pair.split('=')));
  return query.q === '' && hash ? { ...query, q: hash } : query;
}
