import { isWithinLimit } from 'lib/parseHTML';
import { useEffect, useEffectEvent, useRef } from 'react';
import {
  BLOCKS,
  beside,
  closest,
  copyOf,
  enterBlock,
  isAtEdge,
  isBlank,
  wrapTexts,
} from '../blocks';
import type { Editor } from '../createEditor';
import { insertImageFiles, isImageFile } from '../images';
import { insertItems } from '../lists';
import { keepPiecesWhole } from '../pickedPieces';
import {
  closestToCaret,
  edit,
  focusEditor,
  rangeOf,
  select,
  selectedImage,
  selectNode,
} from '../selection';
import { leaveBlock } from '../spareLines';
import { useEditorEvent } from '../useEditorEvent';
import { cleanTextPasteHack } from './CleanTextPasteHack';
import { cleanPastedHTML, textToHTML } from './cleanPastedHTML';
import { contentOf, copySelected, HEADINGS, LINE, WORDS } from './copySelection';

interface ContentPasteFormatterProps {
  editor: Editor;
  /** Whether images from the web may be inserted. */
  keepsImages: boolean;
  /** Without it, images of the device are left out. */
  onImageInsert?: (images: HTMLImageElement[]) => void;
}

const LOCAL_IMAGES = 'img[src^="blob:"], img[src^="data:"]';

/** The images to upload. Embedded ones get a blob URL, so that they are not stored in the text. */
function extractLocalImages(pasted: HTMLElement) {
  return [...pasted.querySelectorAll('img')].filter((image) => {
    if (image.src.startsWith('blob:')) return true;
    const [, type, base64] = /^data:([^;,]+);base64,([A-Za-z\d+/]+)=*$/.exec(image.src) ?? [];
    if (!base64 || base64.length % 4 === 1) return false;
    const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
    image.src = URL.createObjectURL(new Blob([bytes], { type }));
    return true;
  });
}

/** Puts the caret where the text goes on after what was pasted. */
function writeAfter(editor: Editor, last: Element) {
  const isCode = last.matches('pre');
  if (isCode && closest(last, 'li, td, th')) enterBlock(last, 'previousSibling');
  else if ((isCode || last.matches('table')) && !closest(last, 'td, th'))
    leaveBlock(editor, last, 'nextSibling');
}

/** Ends the link at the caret, and goes on with it behind. Readers would get no link in a link. */
function splitLink(editor: Editor) {
  const range = copyOf(rangeOf(editor));
  const link = closest(range?.startContainer, 'a');
  if (!link || !range) return;
  range.setEndAfter(link);
  link.after(range.extractContents());
  const rest = link.nextElementSibling;
  range.setStartAfter(link);
  range.collapse(true);
  select(range);
  for (const part of [link, rest])
    if (!part?.textContent && !part?.querySelector('img')) part?.remove();
}

const removeSelected = (editor: Editor) => void editor.execCommand('delete');

/** Whether the caret is at the start or the end of the block. */
function isAtLineEnd(editor: Editor, block?: HTMLElement) {
  const caret = rangeOf(editor);
  return Boolean(
    block &&
      caret &&
      (isAtEdge(block, caret, 'previousSibling') || isAtEdge(block, caret, 'nextSibling')),
  );
}

/** Of a heading or a table with a single cell, which other programs copy as such, nobody wants more. */
const ONLY_WORDS = `.${WORDS}, :is(${HEADINGS}, td, th):not(.${LINE})`;

/** The paragraph, heading or cell that holds all that was copied. */
function onlyLineIn(pasted: Element) {
  const [line, ...others] = pasted.querySelectorAll(
    `:is(${BLOCKS}):not(:has(${BLOCKS}), colgroup, col)`,
  );
  const isAll = line && !others.length && contentOf(line) === contentOf(pasted);
  return isAll && line.matches(`:is(p, div, ${HEADINGS}, td, th):not(li *)`) ? line : undefined;
}

/** Puts a paragraph into a list of its own. */
function makeItem(line: Element) {
  const list = document.createElement('ul');
  list.appendChild(document.createElement('li')).append(...line.childNodes);
  line.replaceWith(list);
}

function insertCleaned(editor: Editor, pasted: HTMLElement, makeRoom = removeSelected) {
  const last = pasted.lastElementChild;
  cleanTextPasteHack.beforePaste(editor);
  edit(editor, () => {
    makeRoom(editor);
    if (pasted.querySelector('a')) splitLink(editor);
    const block = closestToCaret(editor, BLOCKS);
    const line = onlyLineIn(pasted);
    const wasLine = line?.matches(`.${LINE}`);
    // Within a sentence, a line that was copied whole is no more than its words.
    const keepsLine = !line?.matches(ONLY_WORDS) && isAtLineEnd(editor, block);
    for (const element of pasted.querySelectorAll(`.${WORDS}, .${LINE}`))
      element.removeAttribute('class');
    if (line && wasLine && keepsLine && block?.matches('li')) makeItem(line);
    if (insertItems(editor, pasted)) return;
    wrapTexts(pasted);
    // A block would break the sentence that a few words are pasted into, or add a line to a cell.
    const isInLine = block && (block.textContent.trim() || !block.matches('p, div'));
    if (line && isInLine && !keepsLine) pasted.replaceChildren(...line.childNodes);
    const isSpace = !pasted.childElementCount && isBlank(pasted);
    const joinsLine = (isInLine || isSpace) && !pasted.querySelector(BLOCKS);
    for (const format of joinsLine ? pasted.querySelectorAll('b, strong, i, em, u, s') : [])
      if (closestToCaret(editor, format.localName)) format.replaceWith(...format.childNodes);
    const wrapper = Object.assign(document.createElement('div'), { className: 'pasted-cleaned' });
    const inserted = joinsLine ? document.createDocumentFragment() : wrapper;
    inserted.append(...pasted.childNodes);
    editor.s.insertNode(inserted);
    // The pasted blocks take the place of the empty line that the caret was in.
    const empty = block && block === wrapper.previousElementSibling && block.lastElementChild;
    if (empty && [empty, beside(empty, 'previousSibling')].every((node) => node?.nodeName === 'BR'))
      empty.remove();
    // One paste after another would end up deeper than a text may be.
    if (!wrapper.parentElement?.matches('.pasted-cleaned')) return;
    editor.s.save();
    wrapper.replaceWith(...wrapper.childNodes);
    editor.s.restore();
  });
  if (last?.isConnected) writeAfter(editor, last);
  cleanTextPasteHack.afterPaste(editor);
  console.log('Pasted with cleanup');
}

/** Extends a selection that ends in a mention over the space that was written with it. */
function takeSpaceOfPiece(range: Range) {
  keepPiecesWhole(range);
  const { endContainer, endOffset } = range;
  const [last, next] = [endContainer.childNodes[endOffset - 1], endContainer.childNodes[endOffset]];
  const isPiece = last instanceof Element && last.matches('.fr-deletable');
  if (isPiece && next instanceof Text && next.data.startsWith('\u00a0')) range.setEnd(next, 1);
}

/**
 * Moves or copies the selection to where it is dropped. Browsers would write the look of the page into
 * it, and leave a part of a mention behind.
 */
function dropSelected(editor: Editor, event: DragEvent) {
  const source = copyOf(rangeOf(editor));
  if (!source || source.collapsed || !event.dataTransfer) return;
  event.preventDefault();
  takeSpaceOfPiece(source);
  editor.s.insertCursorAtPoint(event.clientX, event.clientY);
  const target = copyOf(rangeOf(editor));
  select(source);
  if (!target || source.isPointInRange(target.startContainer, target.startOffset)) return;
  const isCopy = event.ctrlKey || event.altKey;
  const selected = copySelected(editor, event.dataTransfer, !isCopy);
  if (!selected) return;
  insertCleaned(editor, selected.copy, () => {
    if (!isCopy) selected.remove();
    select(target);
    keepPiecesWhole(target);
  });
}

/** Inserts whatever is pasted or dropped and not taken by another formatter. */
export function ContentPasteFormatter({
  editor,
  keepsImages,
  onImageInsert,
}: ContentPasteFormatterProps) {
  const insert = (data: DataTransfer) => {
    const text = data.files.length ? '' : data.getData('text/plain');
    const [html, lines] = [data.getData('text/html'), textToHTML(text)];
    if (!isWithinLimit(html) || !isWithinLimit(lines)) return editor.e.fire('refuseStep');
    const clean = (html: string) => {
      const pasted = cleanPastedHTML(html, keepsImages, text);
      const local = onImageInsert ? [] : pasted.querySelectorAll(LOCAL_IMAGES);
      for (const image of local) image.remove();
      return pasted;
    };
    const formatted = clean(html);
    const pasted = formatted.hasChildNodes() ? formatted : clean(lines);
    const files = [...data.files].filter(isImageFile);
    // Office programs add a picture of the copied text, which is not wanted.
    if (files.length && !pasted.textContent.trim()) {
      onImageInsert?.(insertImageFiles(editor, files));
    } else if (pasted.hasChildNodes()) {
      const local = extractLocalImages(pasted);
      insertCleaned(editor, pasted);
      const images = local.filter((image) => image.isConnected);
      if (images.length) onImageInsert?.(images);
    }
  };

  // On the editing area itself, so that the other formatters come first.
  const onPaste = useEffectEvent((event: ClipboardEvent) => {
    event.preventDefault();
    if (event.clipboardData) insert(event.clipboardData);
  });
  useEffect(() => {
    const area: HTMLElement | undefined = editor.editor;
    const listener = (event: ClipboardEvent) => onPaste(event);
    area?.addEventListener('paste', listener);
    return () => area?.removeEventListener('paste', listener);
  }, [editor]);

  const isInternalDrag = useRef(false);
  const endDrag = () => {
    isInternalDrag.current = false;
  };
  useEditorEvent(editor, 'dragstart', ({ target, dataTransfer }) => {
    isInternalDrag.current = true;
    if (target instanceof HTMLImageElement && selectedImage(editor) !== target) selectNode(target);
    if (dataTransfer) copySelected(editor, dataTransfer, false);
    target?.addEventListener('dragend', endDrag, { once: true });
  });
  // If the move has removed the dragged node, the event goes to the editing area instead.
  useEditorEvent(editor, 'dragend', endDrag);
  useEditorEvent(editor, 'drop', (event) => {
    const data = event.dataTransfer;
    if (isInternalDrag.current) {
      endDrag();
      return dropSelected(editor, event);
    }
    if (!data) return;
    const files = [...data.files];
    if (files.length && !(onImageInsert && files.every(isImageFile))) {
      // Left to an enclosing dropzone. Without one, the browser would open them in place of the app.
      return window.addEventListener('drop', (left) => left.preventDefault(), { once: true });
    }
    event.preventDefault();
    focusEditor(editor);
    editor.s.insertCursorAtPoint(event.clientX, event.clientY);
    insert(data);
  });
  return null;
}
