import { closest } from '../blocks';
import { styleOf } from './findPageStyles';

const MARKER = /mso-list:\s*ignore/i;
/** Which of the document's lists an item belongs to, and how deep it is. */
const PLACE = /mso-list:\s*(l\d+ level(\d))/i;
/** Such as "2." or "b)", but not the "o" of a bullet. */
const NUMBER = /\d|\w[.)]/;
const FIRST_NUMBER = /^\W*[1ai]\W*$/i;

/**
 * Moves what stands between a list and a later item to the list's last item. The text between two
 * steps belongs to the first, and the numbers would start again after it.
 */
function reach(list: Element, item: Element) {
  const between: Element[] = [];
  for (let next = list.nextElementSibling; next !== item; next = next.nextElementSibling) {
    if (!next || /^h\d$/.test(next.localName)) return false;
    between.push(next);
  }
  list.lastElementChild?.append(...between);
  return true;
}

/** Makes lists of what word processors copy: paragraphs that begin with a typed bullet or number. */
export function restoreLists(pasted: HTMLElement) {
  const levels = new Map<Element, number>();
  /** The latest numbered list for each of the document's own lists and levels. */
  const numbered = new Map<string, Element>();
  const levelOf = (element?: Element | null) => (element && levels.get(element)) ?? Infinity;

  /** The innermost list that this one ends in and that is not deeper than the level. */
  function findInnermost(list: Element, level: number): Element {
    const inner = list.lastElementChild?.lastElementChild;
    return inner && levelOf(inner) <= level ? findInnermost(inner, level) : list;
  }

  for (const marker of pasted.querySelectorAll('span')) {
    const paragraph = MARKER.test(styleOf(marker)) && closest(marker, 'p');
    if (!paragraph) continue;
    const text = marker.textContent.trim();
    const name = NUMBER.test(text) ? 'ol' : 'ul';
    const [, place = '', depth = 1] = PLACE.exec(styleOf(paragraph)) ?? [];
    const level = Number(depth);
    marker.remove();

    const above = paragraph.previousElementSibling;
    const earlier = name === 'ol' && !FIRST_NUMBER.test(text) ? numbered.get(place) : undefined;
    const goesOn = earlier?.parentElement === paragraph.parentElement && reach(earlier, paragraph);
    let list = goesOn ? earlier : above && levels.has(above) ? findInnermost(above, level) : null;
    if (list?.localName !== name || levelOf(list) < level) {
      const created = document.createElement(name);
      if (!list) paragraph.before(created);
      else if (levelOf(list) < level) list.lastElementChild?.append(created);
      else list.after(created);
      levels.set(created, level);
      list = created;
    }
    if (name === 'ol') numbered.set(place, list);
    const item = document.createElement('li');
    item.append(...paragraph.childNodes);
    list.append(item);
    paragraph.remove();
  }
}
