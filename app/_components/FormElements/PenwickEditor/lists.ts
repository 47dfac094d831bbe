import {
  BLOCKS,
  beside,
  closest,
  copyOf,
  isAtEdge,
  isBlank,
  isBlock,
  isEmpty,
  showsNothing,
  wrapTexts,
} from './blocks';
import type { Editor } from './createEditor';
import { closestToCaret, edit, putCaretInto, rangeOf, select } from './selection';
import { isTab } from './tableKeys';
import { stopEvent } from './useEditorEvent';

const LISTS = 'ul, ol';
const words = (text: string) => text.replace(/[\s\uFEFF]+/g, '');
const firstListIn = (item: Element) => [...item.children].find((child) => child.matches(LISTS));
/** The list that an item ends with. */
function lastListIn(item: Element) {
  const list = [...item.children].findLast((child) => child.matches(LISTS));
  return list && beside(list, 'nextSibling') ? undefined : list;
}
const isSubItem = (item: Element) => Boolean(closest(item.parentElement, 'li'));

/** Where an item's own text is, without its sub-items. */
function ownText(item: Element) {
  const range = document.createRange();
  range.selectNodeContents(item);
  const list = firstListIn(item);
  if (list) range.setEndBefore(list);
  return range;
}

/** Where an item's own text goes on after the caret. */
function restOfText(item: Element, { endContainer, endOffset }: Range) {
  const rest = ownText(item);
  if (rest.comparePoint(endContainer, endOffset) === 0) rest.setStart(endContainer, endOffset);
  return rest;
}

function selectedItems(editor: Editor) {
  const range = rangeOf(editor);
  if (!range) return [];
  return [...editor.editor.querySelectorAll('li')].filter((item) => {
    const text = ownText(item);
    return (
      text.comparePoint(range.startContainer, range.startOffset) <= 0 &&
      text.comparePoint(range.endContainer, range.endOffset) >= 0
    );
  });
}

const addList = (item: Element, { localName }: Element) =>
  item.appendChild(document.createElement(localName));

/** Makes an item a sub-item of the one above. */
function nest(item: HTMLElement) {
  const above = item.previousElementSibling;
  if (!above || !item.parentElement) return;
  const list = above.matches(LISTS)
    ? above
    : (lastListIn(above) ?? addList(above, item.parentElement));
  list.append(item);
}

/** What follows a node within its parent. */
function takeFollowing(node: Element) {
  const following = document.createRange();
  following.setStartAfter(node);
  following.setEnd(node.parentNode ?? node, node.parentNode?.childNodes.length ?? 0);
  return following.extractContents();
}

/** Moves a sub-item below the item that it belongs to, and takes along what followed it there. */
function lift(item: HTMLElement) {
  const list = item.parentElement;
  const outer = list?.parentElement;
  if (!list || !outer?.matches(`li, ${LISTS}`)) return;
  const rest = takeFollowing(item);
  if (rest.childElementCount) (lastListIn(item) ?? addList(item, list)).append(rest);
  if (outer.matches('li')) {
    const below = takeFollowing(list);
    if (
      ![item.lastChild, below.firstChild].some((node) => node && isBlock(node)) &&
      !isBlank(below)
    )
      item.append(document.createElement('br'));
    item.append(below);
  }
  (outer.matches('li') ? outer : list).after(item);
  if (!list.childElementCount) list.remove();
}

/** Returns false if the item had none. */
function removeMargin(item: HTMLElement) {
  if (!item.style.marginLeft) return false;
  item.style.marginLeft = '';
  if (!item.getAttribute('style')) item.removeAttribute('style');
  return true;
}

/**
 * Extends a selection of all the text of some items over the items themselves. If others remain in
 * their list, returns what removes them.
 */
export function extendOverItems(range: Range) {
  const [first, last] = [range.startContainer, range.endContainer].map((node) =>
    closest(node, 'li'),
  );
  const list = first?.parentElement;
  if (!first || !last || !list || last.parentElement !== list) return undefined;
  const items = document.createRange();
  items.setStartBefore(first);
  items.setEndAfter(last);
  if (words(String(items)) !== words(String(range))) return undefined;
  range.setStartBefore(first);
  range.setEndAfter(last);
  const [above, below] = [first.previousElementSibling, last.nextElementSibling];
  const outer = closest(list.parentElement, 'li');
  if (!above && !below && !outer) return undefined;
  return () => {
    items.deleteContents();
    if (!list.childElementCount && outer) {
      list.remove();
      select(ownText(outer));
      document.getSelection()?.collapseToEnd();
    } else if (below) document.getSelection()?.collapse(below, 0);
    else if (above) putCaretInto([...above.querySelectorAll('li')].at(-1) ?? above);
  };
}

/** Marks a copied item of whose text only a part was selected. */
const PART = 'fr-part';

/** Marks the first and the last of several copied items if the selection begins or ends in their text. */
export function markParts(copied: Element, range: Range) {
  const list = range.commonAncestorContainer;
  if (!(list instanceof Element && list.matches(LISTS))) return;
  const items = [...list.children].filter((item) => range.intersectsNode(item));
  const copies = [...copied.querySelectorAll('li')].filter((item) => !isSubItem(item));
  const [before, after] = [copyOf(range), copyOf(range)];
  before.collapse(true);
  before.setStart(items[0] ?? list, 0);
  after.collapse();
  after.setEndAfter(items.at(-1) ?? list);
  if (words(String(before))) copies[0]?.classList.add(PART);
  if (words(String(after))) copies.at(-1)?.classList.add(PART);
}

/** Takes the marks off, since they are not part of the text. */
function takeParts(pasted: Element) {
  const parts = new Set<Element | undefined>(pasted.querySelectorAll(`.${PART}`));
  for (const part of parts) part?.removeAttribute('class');
  return parts;
}

/** Continues an item with a text and its sub-items, as they are when cut from the middle of an item. */
function continueItem(item: Element, range: Range, pasted: Element) {
  const text = ownText(pasted);
  const list = firstListIn(pasted);
  const last = list && [...list.querySelectorAll('li')].at(-1);
  if (!last || beside(list, 'nextSibling')) return false;
  if (showsNothing(text) || text.cloneContents().querySelector(BLOCKS)) return false;
  const rest = restOfText(item, range).extractContents();
  range.insertNode(text.extractContents());
  const subItems = firstListIn(item);
  if (subItems) subItems.prepend(...list.children);
  else item.append(list);
  putCaretInto(last);
  last.append(rest);
  return true;
}

/** Puts items into the text of another: the first goes on with it, and its rest ends the last. */
function insertIntoText(item: Element, range: Range, [first, ...others]: Element[]) {
  const following = copyOf(range);
  following.setEnd(item, item.childNodes.length);
  const rest = following.extractContents();
  const text = document.createRange();
  if (first) text.selectNodeContents(first);
  range.insertNode(text.extractContents());
  item.after(...others);
  const end = others.at(-1) ?? item;
  const last = [...end.querySelectorAll('li')].at(-1) ?? end;
  putCaretInto(last);
  last.append(rest);
}

/** Adds the items of a pasted list to the one at the caret. Returns false if either is no list. */
export function insertItems(editor: Editor, pasted: Element) {
  const parts = takeParts(pasted);
  const item = closestToCaret(editor, 'li');
  const range = rangeOf(editor);
  const before = copyOf(range);
  if (item) before?.setStart(item, 0);
  const isBehindText = item && words(String(before));
  // The part of an item at whose end the selection began only breaks the line behind a text.
  for (const part of parts) {
    if (!part || !isEmpty(part)) continue;
    if (isBehindText) part.replaceChildren();
    else part.remove();
  }
  const lists = [...pasted.querySelectorAll(LISTS)].filter(
    (list) => !closest(list.parentElement, LISTS),
  );
  if (!lists.length || !item || !range) return false;
  const text = lists.map((list) => list.textContent).join('');
  if (words(text) !== words(pasted.textContent)) return continueItem(item, range, pasted);
  const items = lists.flatMap((list) => [...list.children]);
  if (parts.has(items[0]) || (parts.has(items.at(-1)) && !isBehindText)) {
    insertIntoText(item, range, items);
    return true;
  }
  if (!words(item.textContent) && !item.querySelector('img')) item.replaceWith(...items);
  else if (isBehindText) item.after(...items);
  else item.before(...items);
  const last = items.at(-1);
  if (last) putCaretInto(last);
  return true;
}

/** Makes the first item of a list a paragraph above it, or a `div` if it has several. */
function leaveList(item: Element, list: Element) {
  const text = ownText(item).extractContents();
  const paragraph = document.createElement(text.querySelector(BLOCKS) ? 'div' : 'p');
  paragraph.append(text);
  wrapTexts(paragraph);
  list.before(paragraph);
  const subItems = firstListIn(item);
  if (subItems && !beside(subItems, 'nextSibling')) item.replaceWith(...subItems.children);
  else {
    wrapTexts(item);
    list.before(...item.childNodes);
    item.remove();
  }
  if (!list.childElementCount) list.remove();
}

/** Whether more text follows an item's sub-items, which would belong nowhere without the item. */
export function isBeforeRest(item: Node) {
  const subItems = item instanceof Element && item.matches('li') && firstListIn(item);
  return Boolean(subItems && beside(subItems, 'nextSibling'));
}

/** Keeps the sub-items of an item whose text has joined another, at their level. */
export function adoptSubItems(item: Element) {
  const subItems = item.isConnected && showsNothing(ownText(item)) && firstListIn(item);
  if (!subItems || beside(subItems, 'nextSibling')) return;
  const above = item.previousElementSibling;
  const list = above && lastListIn(above);
  if (list) list.append(...subItems.children);
  else if (above) above.append(subItems);
  else item.before(...subItems.children);
  item.remove();
}

/** Moves an item up a level, or out of its list. */
export function leaveLevel(item: HTMLElement) {
  const list = item.parentElement;
  if (!list?.matches(LISTS)) return;
  if (closest(list.parentElement, LISTS)) return lift(item);
  const above = list.cloneNode() as Element;
  while (list.firstChild && list.firstChild !== item) above.append(list.firstChild);
  if (above.childElementCount) list.before(above);
  leaveList(item, list);
}

/** Backspace at the start of a first item, where browsers do nothing. */
export function erasureOfLevel(editor: Editor, range: Range) {
  const item = closestToCaret(editor, 'li');
  if (!item?.parentElement?.matches(LISTS) || item.previousElementSibling) return undefined;
  if (!isAtEdge(item, range, 'previousSibling')) return undefined;
  return () => {
    editor.s.save();
    leaveLevel(item);
    editor.s.restore();
  };
}

function joinLists(list: Node | null, next: Node | null) {
  if (!(list instanceof Element && next instanceof Element)) return;
  if (!list.matches(LISTS) || next.localName !== list.localName) return;
  list.append(...next.children);
  next.remove();
}

/** Moves blocks out of a paragraph that was their item. They would not survive being stored in it. */
function leaveParagraphs(editor: Editor) {
  const paragraphs = [...editor.editor.querySelectorAll(`p:has(${BLOCKS})`)];
  if (!paragraphs.length) return;
  editor.s.save();
  for (const paragraph of paragraphs.reverse()) {
    let block = paragraph.querySelector(BLOCKS);
    for (; block; block = paragraph.querySelector(BLOCKS)) {
      const above = document.createRange();
      above.setStart(paragraph, 0);
      above.setEndBefore(block);
      const isEmpty = showsNothing(above);
      const text = above.extractContents();
      const line = isEmpty ? paragraph : paragraph.cloneNode();
      if (!isEmpty) paragraph.before(line);
      paragraph.before(block);
      (line as Element).prepend(text);
    }
    const list = paragraph.previousElementSibling;
    const next = paragraph.nextElementSibling;
    // The caret is in an element of its own for now.
    if (!isBlank(paragraph) || paragraph.querySelector('*')) continue;
    paragraph.remove();
    joinLists(list, next);
  }
  editor.s.restore();
}

const KIND_OF_COMMAND: Record<string, string> = {
  insertorderedlist: 'ol',
  insertunorderedlist: 'ul',
};

/** Makes sub-items of the selected paragraphs below an item's text. Jodit would take its own bullet. */
function listParagraphs(editor: Editor, kind: string) {
  const range = rangeOf(editor);
  const item = closest(range?.commonAncestorContainer, 'li');
  const paragraphs = [...(item?.children ?? [])].filter(
    (child) => child.matches('p') && range?.intersectsNode(child),
  );
  const [first] = paragraphs;
  if (!first?.contains(range?.startContainer ?? null) || !beside(first, 'previousSibling'))
    return false;
  editor.s.save();
  const list = document.createElement(kind);
  first.before(list);
  for (const paragraph of paragraphs) {
    list.appendChild(document.createElement('li')).append(...paragraph.childNodes);
    paragraph.remove();
  }
  joinLists(list, beside(list, 'nextSibling'));
  joinLists(beside(list, 'previousSibling'), list);
  editor.s.restore();
  return true;
}

/**
 * Jodit leaves empty items outside any list as it takes another out of theirs. Call it before a command,
 * and the returned function afterwards.
 */
function watchLists({ editor: area }: Editor) {
  const kinds = new Map<Element, string | undefined>();
  for (const item of area.querySelectorAll('li')) kinds.set(item, item.parentElement?.localName);
  return () => {
    for (const [item, kind] of kinds) {
      if (!kind || !item.isConnected || item.parentElement?.matches(LISTS)) continue;
      const list = document.createElement(kind);
      item.before(list);
      while (list.nextElementSibling?.matches('li')) list.append(list.nextElementSibling);
    }
  };
}

/**
 * Tab at the start of an item does what the indent buttons do. Where these would change nothing, it
 * goes on to the next control, as it does everywhere else.
 */
function tabAtItem(editor: Editor, event: KeyboardEvent) {
  if (!isTab(event)) return;
  const range = rangeOf(editor);
  const item = closestToCaret(editor, 'li, td, th');
  if (!range || !item?.matches('li') || !isAtEdge(item, range, 'previousSibling')) return;
  const hasLevel = (other: HTMLElement) => isSubItem(other) || other.style.marginLeft;
  const canChange = event.shiftKey ? hasLevel : (other: Element) => other.previousElementSibling;
  if (!selectedItems(editor).some(canChange)) return;
  stopEvent(event);
  edit(editor, () => editor.execCommand(event.shiftKey ? 'outdent' : 'indent'));
}

/** Lets the indent commands change an item's level. Jodit's only move its margin. */
export function indentItems(editor: Editor) {
  let withoutMargin: HTMLElement[] = [];
  let restoreLists = () => {};
  editor.e.on('beforeCommand', (command: string) => {
    const kind = KIND_OF_COMMAND[command];
    if (kind && listParagraphs(editor, kind)) return false;
    if (kind) restoreLists = watchLists(editor);
    if (command !== 'indent' && command !== 'outdent') return;
    const items = selectedItems(editor);
    editor.s.save();
    for (const item of items) {
      const hadMargin = removeMargin(item);
      if (command === 'indent') nest(item);
      else if (!hadMargin) lift(item);
    }
    editor.s.restore();
    withoutMargin = [...editor.editor.querySelectorAll('li')].filter(
      (item) => !item.style.marginLeft,
    );
    // Jodit still indents the paragraphs of a selection that isn't all in one list.
    if (items.length && closest(rangeOf(editor)?.commonAncestorContainer, LISTS)) return false;
  });
  const area: HTMLElement = editor.editor;
  area.addEventListener('keydown', (event) => tabAtItem(editor, event));
  editor.e.on('afterCommand', (command: string) => {
    if (KIND_OF_COMMAND[command]) restoreLists();
    leaveParagraphs(editor);
  });
  editor.e.on('afterCommand', () => {
    for (const item of withoutMargin) removeMargin(item);
    withoutMargin = [];
  });
}
