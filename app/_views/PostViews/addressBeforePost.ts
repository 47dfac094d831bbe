import { decoded } from 'app/navigation/routing/matchAddress';

interface Address {
  pathname: string;
  search: string;
}

/**
 * The address up to its post. A room may have the same number, and stands before the post: so it's the
 * last such segment that counts.
 */
export function addressBeforePost({ pathname, search }: Address, postId: string) {
  const segments = pathname.split('/');
  const index = segments.map(decoded).lastIndexOf(postId);
  return index < 0 ? pathname + search : segments.slice(0, index).join('/') + search;
}
