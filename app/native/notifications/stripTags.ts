import { limitElements } from 'lib/limitElements';

/** The text of an HTML fragment. DOMParser runs no scripts and loads no resources. */
export const stripTags = (html: string) =>
  new DOMParser().parseFromString(limitElements(html), 'text/html').body.textContent ?? '';
