import { isDark } from 'lib/storedHTML/colorsOnDark';
import { readableOn } from 'lib/theme/readableOn';
import { BLOCKS, closest } from '../blocks';

/** Browsers write all that the outermost elements of a copy inherit into their style attributes. */
const INHERITS = /-webkit-text-stroke-width|orphans:|display: inline !important/;
/** They put such an element around each text that has none of its own. */
const BARE_TEXT = /display: inline !important/;
/** What a text has without any style. */
const INITIAL = /^(?:font-size: medium|font-style: normal|font-weight: 400|text-align: start)$/;
const COLOR = /^(?:background-)?color:/;
const BACKGROUND = /^background-color:\s*/;
const TEXT_COLOR = /^color:\s*/;
/** What the editor colours. Anything else has its colour from the page. */
const WORDS = 'span:not([class^="hljs-"])';

/** Marks what has its author's own colour although the page around it is dark. */
export const AS_WRITTEN = 'as-written';

/** Code editors put their own colours on a block around the code. */
const FRAME = 'div[style*="background-color:"], pre[style*="background-color:"]';

export const styleOf = (element: Element) => element.getAttribute('style') ?? '';
const declarationsOf = (element: Element) => styleOf(element).split(/;\s*/);

/**
 * Tells what a copied text has from the page around it, such as colours that would be pale text or
 * bars on another background, from what its author gave to single words.
 */
export function findPageStyles(
  pasted: Element,
): (element: Element, declaration: string) => boolean {
  const outermost = new Set(
    [...pasted.querySelectorAll('[style]')].filter(
      (element) => INHERITS.test(styleOf(element)) || element.matches(FRAME),
    ),
  );
  const plain = [...outermost].filter(
    (element) => element.matches(BLOCKS) || BARE_TEXT.test(styleOf(element)),
  );
  const inherited = new Set(
    plain.length
      ? plain.flatMap(declarationsOf)
      : [...outermost].flatMap(declarationsOf).filter((declaration) => COLOR.test(declaration)),
  );
  return (element, declaration) => {
    if (element.matches('a')) return outermost.size > 0;
    if (COLOR.test(declaration))
      return outermost.size > 0 && (!element.matches(WORDS) || inherited.has(declaration));
    const isInherited =
      inherited.has(declaration) &&
      (!element.matches(BLOCKS) || declaration.startsWith('font-size'));
    return outermost.has(element) && (isInherited || INITIAL.test(declaration));
  };
}

/**
 * Stored colours are chosen for a white page. Those of words that stood on a dark one, such as a code
 * editor's, are darkened until they can be read without it.
 */
export function suitWhitePage(pasted: Element, isFromPage: ReturnType<typeof findPageStyles>) {
  for (const word of pasted.querySelectorAll(`[style*="color:"]:not(.${AS_WRITTEN})`)) {
    const surface = closest(word, '[style*="background-color:"]');
    const background = surface && declarationsOf(surface).find((part) => BACKGROUND.test(part));
    if (!background || !isFromPage(surface, background)) continue;
    if (!isDark(background.replace(BACKGROUND, ''))) continue;
    const style = declarationsOf(word).map((part) =>
      TEXT_COLOR.test(part) && !isFromPage(word, part)
        ? `color: ${readableOn('#ffffff', part.replace(TEXT_COLOR, ''))}`
        : part,
    );
    word.setAttribute('style', style.join('; '));
  }
}
