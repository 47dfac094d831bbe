import { isSafeUrl } from 'lib/url';
import { find } from 'linkifyjs';

export interface FoundLink {
  /** Always has a scheme, even if the author left it out. */
  url: string;
  /** As written. */
  text: string;
  /** Offset in the text. */
  start: number;
}

/** "www." hosts match with any top-level domain; other URLs without a scheme need a known one. */
const WWW = /(?<![\w.-])www(?:\.[\w-]+){2,}(?:[/?#]\S*[\w/])?/gi;

/** Finds the URLs and email addresses in a text. */
export function findLinks(text: string): FoundLink[] {
  const links = find(text)
    .filter(({ href }) => isSafeUrl(href))
    .map(({ href, value, start }) => ({ url: href, text: value, start }));
  if (links.length) return links;
  return [...text.matchAll(WWW)].map(({ 0: found, index }) => ({
    url: `http://${found}`,
    text: found,
    start: index,
  }));
}
