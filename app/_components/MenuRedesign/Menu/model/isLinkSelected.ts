const DRAFTS = '?status=draft';

interface PathAndSearch {
  pathname: string;
  search: string;
}

/** Whether a link points to the current location or to one of its parent paths. */
export function isLinkSelected(href: string, { pathname, search }: PathAndSearch): boolean {
  if (href === '' || href === '/') {
    const isPost = pathname.startsWith('/posts') && search !== DRAFTS;
    return pathname === '/' || pathname.startsWith('/home') || isPost;
  }
  if (href === `/posts${DRAFTS}`) return pathname + search === href;
  const [path = ''] = href.split('?');
  const depth = path.split('/').length;
  return pathname.split('/').slice(0, depth).join('/') === path;
}
