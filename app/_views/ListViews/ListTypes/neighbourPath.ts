interface UrlParts {
  pathname: string;
  search: string;
}

/** Replaces the post id in a URL. Uses the last match, because the room may have the same id. */
export function neighbourPath({ pathname, search }: UrlParts, postId: string, nextId: number) {
  const segments = pathname.split('/');
  segments[segments.lastIndexOf(postId)] = String(nextId);
  return segments.join('/') + search;
}
