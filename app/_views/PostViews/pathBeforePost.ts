import { decoded } from 'app/navigation/routing/matchRoute';

interface UrlParts {
  pathname: string;
  search: string;
}

/**
 * Cuts the path off before the post id, keeping the query. Uses the last matching segment, because
 * a room with the same id may come earlier in the path.
 */
export function pathBeforePost({ pathname, search }: UrlParts, postId: string) {
  const segments = pathname.split('/');
  const index = segments.map(decoded).lastIndexOf(postId);
  return index < 0 ? pathname + search : segments.slice(0, index).join('/') + search;
}
