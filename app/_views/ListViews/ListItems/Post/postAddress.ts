import { routes } from 'app/navigation/routes';

interface Place {
  pathname: string;
  /** The address's query with its question mark. */
  search: string;
  params: { roomId?: string; altPostId?: string };
}

/** These lists keep their own address in front of the post's. */
const lists = [routes.privatePosts, routes.bookmarks, routes.featuredPosts];

/** Where a post opens from the list that is on screen, so that the list stays beside it. */
export function postAddress(id: number, { pathname, search, params }: Place): string {
  if (pathname === routes.home || pathname.startsWith(routes.explicitHome)) {
    return `${routes.homePosts}/${id}${search}`;
  }
  const list = lists.find((prefix) => pathname.startsWith(prefix));
  if (list) return `${list}/${id}${search}`;
  if (pathname.startsWith(routes.search)) return `${routes.search}/posts/${id}${search}`;
  const { roomId, altPostId } = params;
  if (pathname.includes('/archived')) return `/rooms/${roomId}/archived/${id}`;
  if (altPostId) return `/prerequisites/${altPostId}/posts/${id}`;
  if (roomId) return `/rooms/${roomId}/posts/${id}${search}`;
  if (pathname.startsWith(routes.scheduled)) return `${routes.scheduled}/${id}`;
  return `${routes.posts}/${id}${search}`;
}
