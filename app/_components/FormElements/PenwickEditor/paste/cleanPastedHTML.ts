import { escapeHTML } from 'app/_helpers/escapeHTML';
import { filterHTML } from 'lib/storedHTML/filterHTML';

const WORD_PROCESSOR =
  /urn:schemas-microsoft-com:office|class="?Mso|mso-[a-z-]+:|docs-internal-guid/i;
const WORD_STYLES = ['color', 'font-weight'];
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
  body.innerHTML = withoutOuterLineBreaks(filterHTML(html.replace(FRAGMENT_PADDING, '')));
  const styles = WORD_PROCESSOR.test(html) ? WORD_STYLES : EDITOR_STYLES;
  const isWanted = (declaration: string) =>
    styles.includes(declaration.replace(/:.*/s, '').trim().toLowerCase());
  for (const element of body.querySelectorAll('*')) {
    keepOnly(element, 'style', ';', isWanted);
    keepOnly(element, 'class', ' ', (name) => EDITOR_CLASS.test(name));
  }
  for (const image of body.querySelectorAll(keepsImages ? 'img:not([src])' : 'img')) image.remove();
  return body;
}

export function textToHTML(text: string) {
  const lines = escapeHTML(text).split(/\r?\n/);
  return lines.length > 1
    ? lines.map((line) => `<p>${line || '<br>'}</p>`).join('')
    : lines.join('');
}
