interface Address {
  pathname: string;
  search: string;
}

/** An address with another post in place of the open one; a room of the same number stays. */
export function neighbourAddress({ pathname, search }: Address, postId: string, nextId: number) {
  const segments = pathname.split('/');
  segments[segments.lastIndexOf(postId)] = String(nextId);
  return segments.join('/') + search;
}
