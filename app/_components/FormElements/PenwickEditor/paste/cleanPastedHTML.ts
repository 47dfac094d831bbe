import { escapeHTML } from 'app/_helpers/escapeHTML';
import { filterHTML } from 'lib/storedHTML/filterHTML';
import { findPageStyles } from './findPageStyles';
import { joinLines } from './joinLines';
import { restoreLists } from './restoreLists';

const WORD_PROCESSOR =
  /urn:schemas-microsoft-com:office|class="?Mso|mso-[a-z-]+:|docs-internal-guid/i;
const WORD_STYLES = ['color', 'font-weight'];
/** The colour of all text that was given none. */
const WORD_DEFAULT = /^color:\s*(?:black|windowtext|#000000)$/i;
/** What the toolbar can produce. Browsers copy every computed style of the source page. */
const EDITOR_STYLES = [
  ...WORD_STYLES,
  ...'background-color font-size font-style text-decoration text-align margin-left width'.split(
    ' ',
  ),
];
const EDITOR_CLASS = /^(?:fr|hljs)-/;
/** Line breaks that the clipboard adds around the content. Spaces at its ends were copied with it. */
const FRAGMENT_PADDING = /(?:(?<!\s)\s*)?<!--StartFragment-->|<!--EndFragment-->\s*/g;

function withoutOuterLineBreaks(html: string): string {
  const rest = html.replace(/^\s*\n/, '');
  const lineBreak = rest.indexOf('\n', rest.trimEnd().length);
  return lineBreak < 0 ? rest : rest.slice(0, lineBreak);
}

/** Undoes what readers see instead of the stored text: buttons, and colours of the dark theme. */
function asWritten(html: string): string {
  const { body } = new DOMParser().parseFromString(html, 'text/html');
  for (const button of body.querySelectorAll('button')) {
    const word = button.textContent.replace(/^\s*#\s+/, '#');
    if (/^\s*[@#]/.test(word)) button.replaceWith(word);
  }
  for (const element of body.querySelectorAll<HTMLElement>('[data-color]'))
    element.style.color = element.dataset.color ?? '';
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

/** Sanitises clipboard HTML and removes the source's own styling. Returns an inert element. */
export function cleanPastedHTML(html: string, keepsImages: boolean) {
  const { body } = document.implementation.createHTMLDocument();
  body.innerHTML = withoutOuterLineBreaks(
    filterHTML(asWritten(html.replace(FRAGMENT_PADDING, ''))),
  );
  joinLines(body);
  restoreLists(body);
  const isWord = WORD_PROCESSOR.test(html);
  const styles = isWord ? WORD_STYLES : EDITOR_STYLES;
  const isFromPage = findPageStyles(body);
  for (const element of body.querySelectorAll('*')) {
    keepOnly(element, 'style', ';', (part) => {
      const declaration = part.trim();
      return (
        styles.includes(declaration.replace(/\s*:.*/s, '').toLowerCase()) &&
        !(isWord && WORD_DEFAULT.test(declaration)) &&
        !isFromPage(element, declaration)
      );
    });
    keepOnly(element, 'class', ' ', (name) => EDITOR_CLASS.test(name));
    if (element.localName === 'span' && !element.attributes.length)
      element.replaceWith(...element.childNodes);
  }
  for (const image of body.querySelectorAll(keepsImages ? 'img:not([src])' : 'img')) image.remove();
  body.normalize();
  return body;
}

export function textToHTML(text: string) {
  const lines = escapeHTML(text).split(/\r?\n/);
  return lines.length > 1
    ? lines.map((line) => `<p>${line || '<br>'}</p>`).join('')
    : lines.join('');
}
