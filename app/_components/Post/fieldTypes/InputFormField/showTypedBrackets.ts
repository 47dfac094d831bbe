import { hasFrameMarker } from 'lib/storedHTML/hasFrameMarker';

const BRACKET = /<(?!!--)(?:\/?([a-z][a-z\d]*)(?=[\s/>]))?/gi;

const isElement = (name: string) => !(document.createElement(name) instanceof HTMLUnknownElement);

/**
 * Lets readers see the address in "Jun <jun@tarn-thistle.example>", which would be an unknown tag. The
 * field holds what was typed, but its HTML has always been shown as such.
 */
export function showTypedBrackets(text: string): string {
  if (hasFrameMarker(text)) return text;
  const lastEnd = text.lastIndexOf('>');
  return text.replace(BRACKET, (start: string, name: string | undefined, index: number) =>
    name && index < lastEnd && isElement(name) ? start : `&lt;${start.slice(1)}`,
  );
}
