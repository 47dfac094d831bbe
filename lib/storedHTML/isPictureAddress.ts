import { parseAddress } from 'lib/address';

/** Stands in for the page that a relative address belongs to. */
const ANY_PAGE = 'https://page.invalid';

/** Whether a picture may come from there. The marker of an inline image counts as a relative address. */
export function isPictureAddress(address: string): boolean {
  const { protocol = '', pathname = '' } = parseAddress(address, ANY_PAGE) ?? {};
  return protocol === 'data:' ? /^image\//i.test(pathname) : /^https?:$/.test(protocol);
}
