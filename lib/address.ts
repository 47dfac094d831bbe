/** An address taken apart, or nothing when the text is none. A relative one needs the page it stands on. */
export function parseAddress(address: string, page?: string): URL | undefined {
  try {
    return new URL(address, page);
  } catch {
    return undefined;
  }
}

const SAFE_SCHEMES = ['http:', 'https:', 'mailto:', 'tel:'];
/** Stands in for the page that a relative address belongs to. */
const ANY_PAGE = 'https://page.invalid';

/** Whether an address that somebody wrote leads to a page, a mailbox or a telephone, and runs nothing. */
export const isSafeAddress = (address: string): boolean =>
  SAFE_SCHEMES.includes(parseAddress(address, ANY_PAGE)?.protocol ?? '');

/** Whether an address lies on a server: scheme, host and port are the same. */
export function isOnServer(address: string, server: string): boolean {
  const [page, home] = [parseAddress(address), parseAddress(server)];
  return Boolean(page?.host) && page?.protocol === home?.protocol && page?.host === home?.host;
}

/** An address with further query parameters. */
export function appendParamToUrl(
  address: string,
  params: Record<string, string | number> = {},
): string {
  const query = Object.entries(params)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&');
  return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
}
