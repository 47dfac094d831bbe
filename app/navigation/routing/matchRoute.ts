export type RouteParams = Record<string, string>;

/** Decodes a path segment. A malformed one is returned unchanged. */
export function decoded(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

const segmentsOf = (path: string) => path.split('/').filter(Boolean);

interface Match {
  /** Also match longer paths that begin with the pattern's segments. */
  isPrefix?: boolean;
}

/**
 * Matches a path against a pattern such as "/rooms/:roomId" and returns its params, or null.
 * Case-insensitive; a trailing slash is ignored.
 */
export function matchRoute(pattern: string, pathname: string, { isPrefix }: Match = {}) {
  const wanted = segmentsOf(pattern);
  const given = segmentsOf(pathname).map(decoded);
  if (isPrefix ? given.length < wanted.length : given.length !== wanted.length) return null;

  const params: RouteParams = {};
  for (const [index, segment] of wanted.entries()) {
    const text = given[index] ?? '';
    if (segment.startsWith(':')) params[segment.slice(1)] = text;
    else if (decoded(segment).toLowerCase() !== text.toLowerCase()) return null;
  }
  return params;
}
