import { parseUrl } from 'lib/url';

type LinkTarget =
  | { kind: 'room'; roomId: number }
  | { kind: 'folder'; roomId: number; folderId: number }
  | { kind: 'post'; postId: number };

export interface InternalUrl {
  pathName: string;
  /** With its "?", or empty. */
  queryString: string;
  /** Only set for links to a room, folder or post. */
  target?: LinkTarget;
}

/** Reads the id from a path segment such as "12" or "12-general". A word that was written right behind it makes it none. */
const readId = (segment = '') => Number(/^(\d+)(?:-|$)/.exec(segment)?.[1]);

function findTarget({ pathname, searchParams }: URL): LinkTarget | undefined {
  const segments = pathname.split('/');
  const [, area = '', first] = segments;
  const roomId = readId(first);
  const folder = searchParams.get('folder');
  const posts = segments.indexOf('posts');
  if (folder) {
    const folderId = readId(folder);
    return roomId && folderId ? { kind: 'folder', roomId, folderId } : undefined;
  }
  if (posts > 0) {
    const postId = readId(segments[posts + 1]);
    return postId ? { kind: 'post', postId } : undefined;
  }
  return roomId && ['rooms', 'loops'].includes(area) ? { kind: 'room', roomId } : undefined;
}

/** Parses a URL that points into the app; undefined for external URLs. */
export function parseInternalUrl(href: string, appDomainName?: string): InternalUrl | undefined {
  const url = parseUrl(href, window.location.href);
  if (!url || !/^https?:$/.test(url.protocol)) return undefined;
  // `appDomainName` includes the port if the server uses a non-default one.
  if (![url.hostname, url.host].includes(appDomainName ?? '') && url.hostname !== 'localhost') {
    return undefined;
  }
  // A path starting with "//" would be treated as a protocol-relative URL to another host.
  const pathName = url.pathname.replace(/^\/+/, '/');
  return { pathName, queryString: url.search, target: findTarget(url) };
}
