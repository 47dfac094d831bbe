export type RouteParams = Record<string, string>;

/** A segment as text; what is no valid escape stands for itself. */
export function decoded(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

const segmentsOf = (path: string) => path.split('/').filter(Boolean);

interface Match {
  /** The pattern may be the beginning of the path, up to the end of a segment. */
  isPrefix?: boolean;
}

/**
 * The parameters of a path that fits a pattern such as "/rooms/:roomId", or null. Upper and lower
 * case are the same, and a slash at the end counts for nothing.
 */
export function matchAddress(pattern: string, pathname: string, { isPrefix }: Match = {}) {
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
