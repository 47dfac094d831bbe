import { routes } from 'app/navigation/routes';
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
  if (index < 0) return pathname + search;
  const path = segments.slice(0, index).join('/');
  // That path is only a redirect, which would drop the search.
  return (path === `${routes.search}/posts` ? routes.search : path) + search;
}
