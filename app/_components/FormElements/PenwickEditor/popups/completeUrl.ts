import { isSafeUrl } from 'lib/url';

/** Adds the scheme that people leave out when typing a URL. Undefined if the URL is unsafe. */
export function completeUrl(typed: string) {
  const text = typed.trim();
  const isComplete = /^(?:[/#]|tel:|[a-z][a-z\d+-]*:(?!\d))/i.test(text);
  const scheme = /^[^\s/@]+@[^\s/@]+$/.test(text) ? 'mailto:' : 'https://';
  const url = isComplete ? text : scheme + text;
  return isSafeUrl(url) ? url : undefined;
}
