import { isWithinLimit, parseHTML } from 'lib/parseHTML';

const BLOCKS = 'p, div, li, tr, pre, blockquote, h1, h2, h3, h4, h5, h6';

/** The reverse of `textToHTML`. Formatting is dropped, and each paragraph becomes a line. */
export function htmlToText(html: string) {
  const lines: string[] = [];
  let line = '';
  const endLine = () => {
    lines.push(line);
    line = '';
  };
  const endBlock = () => {
    if (/[^ \t\n]/.test(line)) endLine();
    line = '';
  };
  const read = (node: Node) => {
    if (node instanceof Text) {
      // Outside code blocks, line breaks and tabs in the source only render as a space.
      line += node.parentElement?.closest('pre')
        ? node.data
        : node.data.replace(/ *[\t\n][ \t\n]*/g, ' ');
    }
    if (!(node instanceof Element) || node.matches('script, style')) return;
    if (node.matches('br')) return endLine();
    if (node.matches('td + *, th + *')) line += ' ';
    const isBlock = node.matches(BLOCKS);
    if (isBlock) endBlock();
    node.childNodes.forEach(read);
    if (isBlock) endBlock();
  };
  read(parseHTML(html));
  endBlock();
  return lines.join('\n').replaceAll('\u00a0', ' ');
}

/** Whether the HTML has no visible characters. An image alone counts as empty. */
export const isEmpty = (html: string) => !parseHTML(html).textContent.trim();

/** Whether `htmlToText` would lose anything but paragraph spacing. */
export const hasFormatting = (html: string) =>
  !isWithinLimit(html) ||
  [...parseHTML(html).querySelectorAll('*')].some(
    (element) => !element.matches('p, br') || element.hasAttributes(),
  );

/** Whether an edit leaves a message as it is, even if its markup was rewritten on the way. */
export const isSameText = (html: string, other: string) =>
  html === other ||
  (!hasFormatting(html) && !hasFormatting(other) && htmlToText(html) === htmlToText(other));
