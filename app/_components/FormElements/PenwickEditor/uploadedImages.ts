const IMAGE_SOURCE = /src="([^"]*)"/;

const decode = (url: string) => url.replaceAll('&amp;', '&');

/**
 * If `next` is `previous` with only blob URLs of images replaced, returns those replacements.
 * Both must be serialised HTML.
 */
export function uploadedImages(previous: string, next: string) {
  // Splitting on a capture group puts the URLs at the odd indexes.
  const [before, after] = [previous.split(IMAGE_SOURCE), next.split(IMAGE_SOURCE)];
  if (before.length !== after.length) return undefined;
  const urls = new Map<string, string>();
  for (const [index, part] of before.entries()) {
    const replacement = after[index] ?? '';
    if (part === replacement) continue;
    if (index % 2 === 0 || !part.startsWith('blob:')) return undefined;
    urls.set(part, decode(replacement));
  }
  return urls;
}
