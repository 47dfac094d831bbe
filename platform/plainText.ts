/**
 * Replaces the tags in a text. Behind the last ">" a "<" opens none, so the pattern stays away from
 * there: it would search to the end of the text for each "<", for seconds if there are many.
 */
function replaceTags(html: string, tag: RegExp, replacement: string): string {
  const end = html.lastIndexOf('>') + 1;
  return html.slice(0, end).replace(tag, replacement) + html.slice(end);
}

/** Stored HTML without its tags. Its entities stay, so this is no text to insert into HTML. */
export const withoutTags = (html: string) => replaceTags(html, /<[^>]*>/g, ' ');

const INLINE_TAG = /<\/?(?:b|i|u|s|em|strong|span|a)(?:\s[^>]*)?>/g;

const ENTITIES: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', nbsp: ' ' };

export const withoutEntities = (text: string) =>
  text
    .replace(/&#(\d{1,5});/g, (_, code) => String.fromCodePoint(Number(code)))
    .replace(/&(\w+);/g, (entity, name) => ENTITIES[name] ?? entity);

/** A text as the content of an HTML element. */
export const escapeHTML = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

/** The visible text of stored HTML. Inline tags may stand inside a word. */
export const plainText = (html: string) =>
  withoutEntities(withoutTags(replaceTags(html, INLINE_TAG, '')));
