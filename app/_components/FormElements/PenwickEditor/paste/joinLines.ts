import { BLOCKS, closest, textsIn } from '../blocks';

/** Line breaks in these are part of the text, or of the stored format. */
const KEEPS_LINES = 'pre, .fr-tribute';
const SHOWS_LINES = /white-space[\w-]*:\s*(?:pre|break-spaces)/;

/** Keeps the blanks of an indented text, which browsers would show as one, or not at all. */
export const keepBlanks = (text: string) =>
  text.replaceAll('\t', '  ').replace(/ +(?= )/g, (blanks) => '\u00a0'.repeat(blanks.length));

function endsLine(sibling: Node | null, parent: Element) {
  if (!sibling) return parent.matches(BLOCKS);
  return sibling instanceof Element && sibling.matches(`${BLOCKS}, br`);
}

/**
 * Turns the line breaks of the HTML source into blanks, as browsers do. In stored text they are
 * line breaks. Those that the source page showed become elements.
 */
export function joinLines(pasted: HTMLElement) {
  for (const text of textsIn(pasted)) {
    const parent = text.parentElement;
    if (!parent || !/[\n\t]| {2}/.test(text.data) || closest(parent, KEEPS_LINES)) continue;
    const style = closest(parent, '[style*="white-space"]')?.getAttribute('style') ?? '';
    if (SHOWS_LINES.test(style)) {
      const lines = keepBlanks(text.data).split('\n');
      text.replaceWith(
        ...lines.flatMap((line, index) => (index ? [document.createElement('br'), line] : line)),
      );
      continue;
    }
    if (!text.data.includes('\n')) continue;
    const joined = text.data.replace(/[ \t]*\n[ \t\n]*/g, ' ');
    const start = joined.startsWith(' ') && endsLine(text.previousSibling, parent) ? 1 : 0;
    const end = joined.endsWith(' ') && endsLine(text.nextSibling, parent) ? -1 : undefined;
    text.data = joined.slice(start, end);
  }
}
