import { BLOCKS } from '../blocks';

/** Browsers write all that the outermost elements of a copy inherit into their style attributes. */
const INHERITS = /-webkit-text-stroke-width|orphans:/;
/** They put such an element around each text that has none of its own. */
const BARE_TEXT = /display: inline !important/;
const COLOR = /^(?:background-)?color:/;
/** What the editor colours. Anything else, such as a link, has its colour from the page. */
const WORDS = 'span:not([class^="hljs-"]), font';

const styleOf = (element: Element) => element.getAttribute('style') ?? '';
const declarationsOf = (element: Element) => styleOf(element).split(/;\s*/);

/**
 * Tells what a copied text has from the page around it, such as colours that would be pale text or
 * bars on another background, from what its author gave to single words.
 */
export function findPageStyles(
  pasted: Element,
): (element: Element, declaration: string) => boolean {
  const outermost = [...pasted.querySelectorAll('[style]')].filter((element) =>
    INHERITS.test(styleOf(element)),
  );
  const plain = outermost.filter(
    (element) => element.matches(BLOCKS) || BARE_TEXT.test(styleOf(element)),
  );
  const inherited = new Set(
    plain.length
      ? plain.flatMap(declarationsOf)
      : outermost.flatMap(declarationsOf).filter((declaration) => COLOR.test(declaration)),
  );
  const inline = new Set(outermost.filter((element) => !element.matches(BLOCKS)));
  return (element, declaration) =>
    COLOR.test(declaration)
      ? outermost.length > 0 && (!element.matches(WORDS) || inherited.has(declaration))
      : inline.has(element) && inherited.has(declaration);
}
