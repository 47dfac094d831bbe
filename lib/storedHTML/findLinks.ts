import { isSafeAddress } from 'lib/address';
import { find } from 'linkifyjs';

export interface FoundLink {
  /** With a scheme, also where the author left it out. */
  url: string;
  /** As written. */
  text: string;
  /** Where it begins. */
  start: number;
}

/** Counts whatever it ends in, while other addresses without a scheme need a known top-level domain. */
const WWW = /(?<![\w.-])www(?:\.[\w-]+){2,}(?:[/?#]\S*[\w/])?/gi;

/** The web and mail addresses in a text. */
export function findLinks(text: string): FoundLink[] {
  const links = find(text)
    .filter(({ href }) => isSafeAddress(href))
    .map(({ href, value, start }) => ({ url: href, text: value, start }));
  if (links.length) return links;
  return [...text.matchAll(WWW)].map(({ 0: found, index }) => ({
    url: `http://${found}`,
    text: found,
    start: index,
  }));
}
