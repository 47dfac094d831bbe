const DRAFTS = '?status=draft';

interface Address {
  pathname: string;
  search: string;
}

/** Whether a link leads to the shown address, or to a page above it. */
export function isLinkSelected(href: string, { pathname, search }: Address): boolean {
  if (href === '' || href === '/') {
    const isPost = pathname.startsWith('/posts') && search !== DRAFTS;
    return pathname === '/' || pathname.startsWith('/home') || isPost;
  }
  if (href === `/posts${DRAFTS}`) return pathname + search === href;
  const [path = ''] = href.split('?');
  const depth = path.split('/').length;
  return pathname.split('/').slice(0, depth).join('/') === path;
}
