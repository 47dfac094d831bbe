import { parseAddress } from 'lib/address';

const SAFE_SCHEMES = ['http:', 'https:', 'mailto:', 'tel:'];
/** Stands in for the page that a relative address belongs to. */
const ANY_PAGE = 'https://page.invalid';

/** Whether a link may lead there: to a page, a mailbox or a telephone. What can't be read leads nowhere. */
export function isSafeAddress(address: string): boolean {
  const url = parseAddress(address, ANY_PAGE);
  return !url || SAFE_SCHEMES.includes(url.protocol);
}

/** Whether a picture may come from there. The marker of an inline image counts as a relative address. */
export function isPictureAddress(address: string): boolean {
  const url = parseAddress(address, ANY_PAGE);
  if (url?.protocol === 'data:') return /^image\//i.test(url.pathname);
  return !url || /^https?:$/.test(url.protocol);
}
