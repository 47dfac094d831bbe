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
}

/** Parses a location's query, which is in `pathname` if it was pushed as part of the path. */
export function locationQuery({ pathname, search }: UrlParts): Query {
  const [, inPath = ''] = /\?([^#]*)/.exec(pathname) ?? [];
  return parseQuery(search || inPath);
}
