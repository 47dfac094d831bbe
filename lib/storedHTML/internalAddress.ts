import { parseAddress } from 'lib/address';

export type LinkTarget =
  | { kind: 'room'; roomId: number }
  | { kind: 'folder'; roomId: number; folderId: number }
  | { kind: 'post'; postId: number };

export interface InternalAddress {
  pathName: string;
  /** With its "?", or empty. */
  queryString: string;
  /** Nothing for the screens that have no name of their own. */
  target?: LinkTarget;
}

/** The number before the first "-": a name may follow it, as in "12-general". */
const readId = (segment = '') => Number.parseInt(segment.split('-')[0] ?? '', 10);

function findTarget({ pathname, searchParams }: URL): LinkTarget | undefined {
  const segments = pathname.split('/');
  const [, area = '', first] = segments;
  const roomId = readId(first);
  const folder = searchParams.get('folder');
  const posts = segments.indexOf('posts');
  if (folder) {
    const folderId = Number.parseInt(folder, 10);
    return roomId && folderId ? { kind: 'folder', roomId, folderId } : undefined;
  }
  if (posts > 0) {
    const postId = readId(segments[posts + 1]);
    return postId ? { kind: 'post', postId } : undefined;
  }
  return roomId && ['rooms', 'loops'].includes(area) ? { kind: 'room', roomId } : undefined;
}

/** Where in the app an address leads to, or nothing when it leads out of it. */
export function internalAddress(
  address: string,
  appDomainName?: string,
): InternalAddress | undefined {
  const url = parseAddress(address, window.location.href);
  if (!url || !/^https?:$/.test(url.protocol)) return undefined;
  // The setting names a port where the server doesn't listen on the usual one.
  if (![url.hostname, url.host].includes(appDomainName ?? '') && url.hostname !== 'localhost') {
    return undefined;
  }
  // By itself, a path that begins with two slashes names another host.
  const pathName = url.pathname.replace(/^\/+/, '/');
  return { pathName, queryString: url.search, target: findTarget(url) };
}
