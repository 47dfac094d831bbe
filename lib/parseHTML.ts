/** Far more than any text has. */
export const MAX_ELEMENTS = 20_000;
/** Browsers crash on some boxes in boxes, a few hundred deep. */
const MAX_DEPTH = 100;

/** Whether one of these is in too many others. Outside of them there are `levels` more. */
export function isTooDeep(elements: Iterable<Element>, levels = 0): boolean {
  const depths = new Map<Node | null, number>();
  for (const element of elements) {
    const depth = (depths.get(element.parentNode) ?? levels) + 1;
    if (depth > MAX_DEPTH) return true;
    depths.set(element, depth);
  }
  return false;
}

const TAGS_AT_ONCE = /(?:<[^<]*){1,20}/g;

/**
 * Parses step by step, because a short text can make millions of elements: in each paragraph, a
 * browser opens again what was never closed. Nothing runs or loads in this page.
 */
function isOverLimit(html: string): boolean {
  const page = document.implementation.createHTMLDocument();
  const elements = page.getElementsByTagName('*');
  for (const [tags] of html.matchAll(TAGS_AT_ONCE)) {
    page.write(tags);
    if (elements.length > MAX_ELEMENTS) return true;
  }
  return isTooDeep(elements);
}

/** Stored HTML that a browser can parse quickly. Of any other, only the text is left. */
export function limitElements(html: string): string {
  const hasManyTags = html.split('<', MAX_DEPTH).length === MAX_DEPTH;
  if (!hasManyTags || !isOverLimit(html)) return html;
  return html.replace(/<[^<>]*>/g, ' ').replaceAll('<', '&lt;');
}

/** Whether readers get it as it is, and not only its words. */
export const isWithinLimit = (html: string) => limitElements(html) === html;

/** The parsed document is inert: it runs no scripts and loads no images. */
export const parseHTML = (html: string) =>
  new DOMParser().parseFromString(`<body>${limitElements(html)}`, 'text/html').body;
