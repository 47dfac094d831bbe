import { pageLanguage } from 'app/_helpers/localDate';

/** How long printing waits for images, fonts and style sheets. */
const LOAD_LIMIT_MS = 3000;

/** Printers leave out backgrounds, so the dark scheme's text would be white on white. */
const PAPER_RULES = `
  html, body { height: auto !important; overflow: visible !important; background: none !important; }
  html { color-scheme: light !important; }
  body * { color: black !important; background-color: transparent !important; box-shadow: none !important; }
  img, tr, [data-comment-id] { break-inside: avoid; }
  [data-no-print] { display: none !important; }
`;

const loaded = (element: Element) =>
  new Promise((resolve) => {
    element.addEventListener('load', resolve);
    element.addEventListener('error', resolve);
  });

function styleOf(rules: string) {
  const style = document.createElement('style');
  style.textContent = rules;
  return style;
}

/** In production Emotion's style elements have no text, so copy their live rules. */
const copyOfSheet = (sheet: CSSStyleSheet) =>
  sheet.ownerNode instanceof HTMLLinkElement
    ? sheet.ownerNode.cloneNode()
    : styleOf([...sheet.cssRules].map(({ cssText }) => cssText).join('\n'));

/**
 * Prints a copy of one element, with the page's styles and without what is marked `data-no-print`.
 * It uses a frame, because the app would react to the paper's width and unmount the element.
 */
export async function printElement(element: HTMLElement) {
  const copy = element.cloneNode(true);
  const frame = document.createElement('iframe');
  frame.srcdoc = '<!doctype html>';
  frame.inert = true;
  frame.style.cssText = 'position: fixed; top: 0; left: -100vw; width: 100vw; border: 0';
  document.body.append(frame);
  await loaded(frame);
  const view = frame.contentWindow;
  if (!view) return;

  const paper = view.document;
  paper.title = document.title;
  paper.documentElement.lang = pageLanguage();
  paper.head.append(...[...document.styleSheets].map(copyOfSheet), styleOf(PAPER_RULES));
  paper.body.append(copy);
  for (const media of paper.querySelectorAll('[autoplay]')) media.removeAttribute('autoplay');
  for (const image of paper.images) image.loading = 'eager';

  const resources = Promise.allSettled([
    ...[...paper.querySelectorAll('link')].map(loaded),
    ...[...paper.images].map((image) => image.decode()),
  ]).then(() => paper.fonts.ready);
  await Promise.race([resources, new Promise((resolve) => setTimeout(resolve, LOAD_LIMIT_MS))]);

  // Removing the frame inside the event would cancel the print job in some browsers.
  view.addEventListener('afterprint', () => setTimeout(() => frame.remove()));
  view.print();
}
