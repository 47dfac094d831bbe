import { parseUrl } from 'lib/url';

/** Dummy base for parsing relative URLs. */
const DUMMY_BASE = 'https://page.invalid';

/**
 * Whether a URL is allowed as an image source. Inline image markers pass as relative URLs, and the
 * editor uses blob URLs for images that are still uploading.
 */
export function isImageUrl(url: string): boolean {
  const { protocol = '', pathname = '' } = parseUrl(url, DUMMY_BASE) ?? {};
  return protocol === 'data:' ? /^image\//i.test(pathname) : /^(?:https?|blob):$/.test(protocol);
}
