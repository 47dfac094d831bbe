import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { placeholderOf } from './placeholders';

/** An image that the editor knows: pasted into it, already uploaded, or both. */
export interface InlineFile {
  id: string | number;
  /** The local URL under which the image was inserted. */
  blobUrl?: string;
  /** The image's data, until it is uploaded. */
  file?: File;
  saved?: Pick<Attachment, 'id' | 'url'>;
}

// The text is edited in place, because parsing and serialising it would change unrelated bytes.
// Comments, raw text and other tags are matched too, so that an "<img" inside them is skipped. What
// is never closed goes on to the end, as in a browser: a pattern that failed there would start again
// at each "<" of a hostile text, and freeze the page of whoever edits it.
const MARKUP =
  /<!--.*?(?:-->|$)|<(script|style|textarea)\b.*?(?:<\/\1|$)|<[a-z](?:"[^"]*(?:"|$)|'[^']*(?:'|$)|[^"'>])*>?/gis;
const ATTRIBUTE = /(?<!\s)\s+([^\s=/>]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>]+)))?/g;

const escapeUrl = (url: string) => url.replaceAll('&', '&amp;').replaceAll('"', '&quot;');
const unescapeUrl = (text: string) => text.replaceAll('&quot;', '"').replace(/&(amp|#38);/g, '&');

/** Calls `replace` with each image's `src`. It returns a new `src`, or null to remove the image. */
function mapImages(html: string, replace: (src: string) => string | null) {
  return html.replace(MARKUP, (tag) => {
    if (!/^<img\s/i.test(tag)) return tag;
    const found = [...tag.matchAll(ATTRIBUTE)].find(([, name]) => name?.toLowerCase() === 'src');
    if (!found) return tag;
    const src = unescapeUrl(found[2] ?? found[3] ?? found[4] ?? '');
    const next = replace(src);
    if (next === null) return '';
    if (next === src) return tag;
    // The stored format has `src` first, in double quotes.
    const rest = tag.slice('<img'.length, found.index) + tag.slice(found.index + found[0].length);
    return `<img src="${escapeUrl(next)}"${rest}`;
  });
}

/** The browser makes a relative URL absolute when an image is copied. */
function absolute(url: string) {
  try {
    return new URL(url, globalThis.location?.href).href;
  } catch {
    return url;
  }
}

interface StoredText {
  inlineFiles: readonly InlineFile[];
  value?: string | null;
  preFilledValue?: string | null;
}

/** Converts stored text to the HTML that the editor shows. Unknown placeholders stay. */
export const replaceInlinePlaceholdersWithUrls = (text: StoredText) =>
  mapImages(
    text.value ?? text.preFilledValue ?? '',
    (src) =>
      text.inlineFiles.find(({ saved }) => saved && placeholderOf(saved.id) === src)?.saved?.url ??
      src,
  );

interface EditorText {
  inlineFiles: readonly InlineFile[];
  model: string;
}

/**
 * Converts the editor's HTML to stored text. Images that are not uploaded yet are left out, since
 * their local URLs die with the page.
 */
export const replaceInlineImagesWithPlaceholders = ({ model, inlineFiles }: EditorText) =>
  mapImages(model, (src) => {
    const url = absolute(src);
    const known = inlineFiles.find(
      ({ blobUrl, saved }) => blobUrl === src || (saved && absolute(saved.url) === url),
    );
    if (known?.saved) return placeholderOf(known.saved.id);
    return known || src.startsWith('blob:') ? null : src;
  });

/** Gives every copy of an image a new URL, or removes them if that is null. */
export const replaceImages = (html: string, url: string, next: string | null) =>
  mapImages(html, (src) => (src === url ? next : src));
