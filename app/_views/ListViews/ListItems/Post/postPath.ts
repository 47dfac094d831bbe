import { routes } from 'app/navigation/routes';

interface CurrentRoute {
  pathname: string;
  /** The query string, including the "?". */
  search: string;
  /** A search for a hashtag has it here. */
  hash?: string;
  params: { roomId?: string; altPostId?: string };
}

/** Lists whose path is the prefix of their posts' paths. */
const lists = [routes.privatePosts, routes.bookmarks, routes.featuredPosts];

/** The URL that opens a post while keeping the current list beside it. */
export function postPath(id: number, route: CurrentRoute): string {
  const { pathname, search, hash = '', params } = route;
  if (pathname === routes.home || pathname.startsWith(routes.explicitHome)) {
    return `${routes.homePosts}/${id}${search}`;
  }
  const list = lists.find((prefix) => pathname.startsWith(prefix));
  if (list) return `${list}/${id}${search}`;
  if (pathname.startsWith(routes.search)) return `${routes.search}/posts/${id}${search}${hash}`;
  const { roomId, altPostId } = params;
  if (roomId && pathname.includes('/archived')) return `/rooms/${roomId}/archived/${id}`;
  if (altPostId) return `/prerequisites/${encodeURIComponent(altPostId)}/posts/${id}`;
  if (roomId) return `/rooms/${roomId}/posts/${id}${search}`;
  if (pathname.startsWith(routes.scheduled)) return `${routes.scheduled}/${id}`;
  return `${routes.posts}/${id}${search}`;
}
