import { escapeHTML } from 'app/_helpers/escapeHTML';
import { filterHTML } from 'lib/storedHTML/filterHTML';
import { rename, textsIn } from '../blocks';
import { AS_WRITTEN, findPageStyles, styleOf, suitWhitePage } from './findPageStyles';
import { joinLines, keepBlanks } from './joinLines';
import { keepBlocks } from './keepBlocks';
import { restoreLists } from './restoreLists';

const WORD_PROCESSOR =
  /urn:schemas-microsoft-com:office|class="?Mso|mso-[a-z-]+:|docs-internal-guid/i;
const WORD_STYLES = ['color', 'font-weight'];
/** How word processors write the colour of a text that was given none. The toolbar writes `rgb()`. */
const NO_COLOR = /^color:\s*(?:black|windowtext|#000000)$/i;
/** What the toolbar can produce. Browsers copy every computed style of the source page. */
const EDITOR_STYLES = [
  ...WORD_STYLES,
  ...'background-color font-size font-style text-decoration text-align margin-left width'.split(
    ' ',
  ),
];
/** The width of anything else is the source page's layout, and may be too wide for a phone. */
const SIZED = 'img, table, td, th, col';
const EDITOR_CLASS = /^(?:fr|hljs)-/;
/** Line breaks that the clipboard adds around the content. Spaces at its ends were copied with it. */
const FRAGMENT_PADDING = /(?:(?<!\s)\s*)?<!--StartFragment-->|<!--EndFragment-->\s*/g;

function withoutOuterLineBreaks(html: string): string {
  const rest = html.replace(/^\s*\n/, '');
  const lineBreak = rest.indexOf('\n', rest.trimEnd().length);
  return lineBreak < 0 ? rest : rest.slice(0, lineBreak);
}

/**
 * Brings back what an author wrote where readers see a button, or a colour that suits the dark
 * theme, and moves colours to where the stored format has them.
 */
function asWritten(html: string, text: string): string {
  const { body } = new DOMParser().parseFromString(html, 'text/html');
  for (const button of body.querySelectorAll('button')) {
    const word = button.textContent.replace(/^\s*#\s+/, '#');
    if (/^\s*[@#]/.test(word)) button.replaceWith(word);
  }
  for (const element of body.querySelectorAll<HTMLElement>('[data-color]')) {
    element.style.color = element.dataset.color ?? '';
    element.classList.add(AS_WRITTEN);
  }
  for (const font of body.querySelectorAll('font')) {
    const color = font.getAttribute('color');
    if (color) font.setAttribute('style', `color: ${color};${styleOf(font)}`);
    rename(font, 'span');
  }
  // Some word processors put such an element, which isn't bold, around all blocks.
  for (const wrapper of body.querySelectorAll('b[id^="docs-internal-guid"]'))
    wrapper.replaceWith(...wrapper.childNodes);
  // Safari copies the spaces beside a bold word or a link as ones that keep the line from breaking. The
  // last must stay: at a line's end, browsers drop others as one writes on.
  for (const { length, parentElement: space } of textsIn(body).slice(0, -1))
    if (length === 1 && space?.matches('.Apple-converted-space')) space.replaceWith(' ');
  keepBlocks(body, text);
  // Browsers add it to show that the last line was copied whole.
  body.querySelector('br.Apple-interchange-newline')?.remove();
  // Parsers drop the white space that a document begins with.
  return html.slice(0, html.search(/\S|$/)) + body.innerHTML;
}

function keepOnly(
  element: Element,
  name: string,
  separator: string,
  keeps: (part: string) => boolean,
) {
  const kept = (element.getAttribute(name) ?? '')
    .split(separator)
    .filter(keeps)
    .join(separator)
    .trim();
  if (kept) element.setAttribute(name, kept);
  else element.removeAttribute(name);
}

/**
 * Sanitises clipboard HTML and removes the source's own styling. Returns an inert element. `text` is the
 * same as plain text.
 */
export function cleanPastedHTML(html: string, keepsImages: boolean, text = '') {
  const { body } = document.implementation.createHTMLDocument();
  body.innerHTML = withoutOuterLineBreaks(
    filterHTML(asWritten(html.replace(FRAGMENT_PADDING, ''), text)),
  );
  joinLines(body);
  restoreLists(body);
  const styles = WORD_PROCESSOR.test(html) ? WORD_STYLES : EDITOR_STYLES;
  const isFromPage = findPageStyles(body);
  suitWhitePage(body, isFromPage);
  for (const element of body.querySelectorAll('*')) {
    keepOnly(element, 'style', ';', (part) => {
      const declaration = part.trim();
      const property = declaration.replace(/\s*:.*/s, '').toLowerCase();
      return (
        styles.includes(property) &&
        (property !== 'width' || element.matches(SIZED)) &&
        !NO_COLOR.test(declaration) &&
        !isFromPage(element, declaration)
      );
    });
    keepOnly(element, 'class', ' ', (name) => EDITOR_CLASS.test(name));
    if (element.matches('span') && !element.attributes.length)
      element.replaceWith(...element.childNodes);
  }
  for (const image of body.querySelectorAll(keepsImages ? 'img:not([src])' : 'img')) image.remove();
  body.normalize();
  return body;
}

export function textToHTML(text: string) {
  const lines = escapeHTML(keepBlanks(text)).split(/\r?\n/);
  return lines.length > 1
    ? lines.map((line) => `<p>${line || '<br>'}</p>`).join('')
    : lines.join('');
}
