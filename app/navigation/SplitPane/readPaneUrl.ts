import { parsePath } from 'react-router-dom';
import { decoded } from '../routing/matchRoute';
import { resolveRoute } from '../routing/resolveRoute';

/** The screen at a path with its record, such as a room, and the post or member opened there. */
function screenAt(pathname: string) {
  const destination = resolveRoute(pathname);
  if ('redirectTo' in destination) return undefined;
  const { route, params } = destination;
  const { postId, userId, ...record } = params;
  return { list: [route.path[0], ...Object.values(record)].join(' '), opened: postId ?? userId };
}

/** The path without the id of what is opened, or null if that is not a list. */
function pathOfList(pathname: string): string | null {
  const screen = screenAt(pathname);
  if (!screen?.opened) return null;
  const segments = pathname.split('/');
  // The last one, because a room with the same id may come earlier in the path.
  for (let end = segments.map(decoded).lastIndexOf(screen.opened); end > 1; end -= 1) {
    const path = segments.slice(0, end).join('/');
    // It may be only a redirect, or no screen at all.
    if (screenAt(path)?.list === screen.list) return path;
  }
  return null;
}

/** Reads from a URL which list it shows, and the list's own URL if something is opened beside it. */
export function readPaneUrl(url: string) {
  const { pathname = '/', search = '' } = parsePath(url);
  const query = new URLSearchParams(search);
  // A room's page is opened by the query, which is otherwise left as it was written.
  const hasPage = Boolean(query.get('page'));
  query.delete('page');
  const listSearch = hasPage ? `?${query}`.replace(/\?$/, '') : search;
  const path = pathOfList(pathname);
  return {
    list: screenAt(pathname)?.list,
    listUrl: path || hasPage ? (path ?? pathname) + listSearch : null,
  };
}
