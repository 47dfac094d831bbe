import { parseAnyUrl } from 'lib/url';

/** A few bytes of SVG can keep a browser drawing for hours. */
const PICTURE_TYPE = /^image\/(?!svg)/i;

/**
 * Whether a URL is allowed as an image source. Inline image markers pass as relative URLs, and the
 * editor uses blob URLs for images that are still uploading.
 */
export function isImageUrl(url: string): boolean {
  const { protocol = '', pathname = '' } = parseAnyUrl(url) ?? {};
  return protocol === 'data:' ? PICTURE_TYPE.test(pathname) : /^(?:https?|blob):$/.test(protocol);
}
