import { BLOCKS } from './blocks';
import type { Editor } from './createEditor';
import { keepSpacesBeside } from './lineEnds';
import { watchSubItems } from './lists';
import { closestIn, rangeOf } from './selection';
import { watchBlocks } from './watchBlocks';

const looksOf = ({ style }: HTMLElement) =>
  [...style].map((name) => `${name}: ${style.getPropertyValue(name)}`);

/** Runs a change of the elements around the caret, which stays in its text. */
function keepCaret(change: () => void) {
  const selection = document.getSelection();
  const { anchorNode, anchorOffset } = selection ?? {};
  change();
  // Browsers forget the look of the erased text if the caret is only set to the same place.
  if (anchorNode instanceof Text && anchorNode !== selection?.anchorNode)
    selection?.collapse(anchorNode, anchorOffset);
}

/** What browsers write the look of an erased word into. A `font` of an older text has only a style. */
const NEW_FONT = 'font:is([color], [face], [size])';

function replaceFont(font: HTMLElement) {
  const span = document.createElement('span');
  const { color, fontFamily, fontSize } = getComputedStyle(font);
  if (font.hasAttribute('color')) span.style.color = color;
  if (font.hasAttribute('face')) span.style.fontFamily = fontFamily;
  if (font.hasAttribute('size')) span.style.fontSize = fontSize;
  span.append(...font.childNodes);
  font.replaceWith(span);
  return span;
}

/** Browsers drop a space that is left alone between the start of a line and an element. */
function keepSpace({ startContainer, startOffset, endContainer: text, endOffset }: AbstractRange) {
  if (!(text instanceof Text) || text.data.slice(endOffset) !== ' ') return;
  if (startContainer === text && startOffset) return;
  if (!text.parentElement?.closest('pre')) text.replaceData(endOffset, 1, '\u00a0');
}

/** Whether no more is erased than the break between two lines. */
function joinsLines({ startContainer, startOffset, endContainer, endOffset }: AbstractRange) {
  const erased = document.createRange();
  erased.setStart(startContainer, startOffset);
  erased.setEnd(endContainer, endOffset);
  return !String(erased) && Boolean(erased.cloneContents().querySelector(`br, ${BLOCKS}`));
}

/**
 * Browsers do the erasing. But they write the look of a block into the text that they move out of
 * it, and that of an erased word into a `font` around what is typed next.
 */
export function cleanErasures(editor: Editor) {
  const area: HTMLElement = editor.editor;
  const styledAt = (node?: Node | null) => [
    ...(closestIn(editor, node, BLOCKS) ?? area).querySelectorAll<HTMLElement>(
      `[style], ${NEW_FONT}`,
    ),
  ];
  const looksAt = (range?: AbstractRange) =>
    [range?.startContainer, range?.endContainer].flatMap(styledAt).flatMap(looksOf);
  let looks: string[] = [];
  let restoreBlocks = () => {};
  /** Until something else is typed, which may get the look of what was erased. */
  let hasErased = false;

  const beforeErasure = (range?: AbstractRange) => {
    if (range) keepSpace(range);
    if (range && joinsLines(range)) keepSpacesBeside(range);
    hasErased = true;
    const restorers = [watchSubItems(editor, range), watchBlocks(editor, range)];
    restoreBlocks = () => {
      for (const restore of restorers) restore();
    };
    looks = looksAt(range);
  };
  /** Returns all elements at the caret that have a look of their own. */
  const replaceFonts = () =>
    styledAt(document.getSelection()?.anchorNode).map((element) =>
      element.matches(NEW_FONT) ? replaceFont(element) : element,
    );
  const removeNewLooks = () => {
    for (const element of replaceFonts()) {
      const added = looksOf(element).filter((look) => !looks.includes(look));
      if (!added.length) continue;
      for (const look of added) element.style.removeProperty(look.slice(0, look.indexOf(':')));
      if (!element.getAttribute('style')) element.removeAttribute('style');
      if (element.matches('span') && !element.attributes.length)
        element.replaceWith(...element.childNodes);
    }
  };

  const isErasure = ({ inputType }: InputEvent) => inputType.startsWith('delete');
  area.addEventListener(
    'beforeinput',
    (event) => {
      const [range] = event.getTargetRanges();
      if (isErasure(event) || !document.getSelection()?.isCollapsed) beforeErasure(range);
      // The caret may have moved to another paragraph since.
      else if (hasErased) looks.push(...looksAt(range));
    },
    true,
  );
  editor.e.on('beforeCommand', (command: string) => {
    hasErased = false;
    if (command === 'delete') beforeErasure(rangeOf(editor));
  });
  const cleanUp = (event: Event) => {
    // An input method would lose its text if that moved to another element.
    if (event instanceof InputEvent && event.isComposing) return;
    if (!hasErased) return keepCaret(replaceFonts);
    keepCaret(removeNewLooks);
    hasErased = event instanceof InputEvent && isErasure(event);
    if (hasErased) keepCaret(restoreBlocks);
  };
  area.addEventListener('input', cleanUp, true);
  area.addEventListener('compositionend', cleanUp);
}
