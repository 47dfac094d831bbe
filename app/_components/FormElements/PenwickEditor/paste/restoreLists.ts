const MARKER = /mso-list:\s*ignore/i;
const LEVEL = /mso-list:[^;]*level(\d)/i;
/** Such as "2." or "b)", but not the "o" of a bullet. */
const NUMBER = /\d|\w[.)]/;
const FIRST_NUMBER = /^\W*[1ai]\W*$/i;

const styleOf = (element: Element) => element.getAttribute('style') ?? '';

/** The paragraphs between a list and a later item, or undefined if the item begins another list. */
function findBetween(list: Element | undefined, item: Element) {
  const between: Element[] = [];
  let sibling = item.previousElementSibling;
  for (; sibling && sibling !== list; sibling = sibling.previousElementSibling) {
    if (sibling.localName !== 'p') return undefined;
    between.unshift(sibling);
  }
  return sibling ? between : undefined;
}

/** Makes lists of what word processors copy: paragraphs that begin with a typed bullet or number. */
export function restoreLists(pasted: HTMLElement) {
  let open: { list: Element; level: number }[] = [];
  for (const marker of pasted.querySelectorAll('span')) {
    const paragraph = MARKER.test(styleOf(marker)) && marker.closest('p');
    if (!paragraph) continue;
    const text = marker.textContent.trim();
    const name = NUMBER.test(text) ? 'ol' : 'ul';
    const level = Number(LEVEL.exec(styleOf(paragraph))?.[1] ?? 1);
    marker.remove();

    const between = findBetween(open[0]?.list, paragraph);
    const goesOn = name === 'ol' && !FIRST_NUMBER.test(text);
    if (!between || (between.length && !goesOn)) open = [];
    while (open.length > 1 && open.some((outer) => outer.level > level)) open.pop();
    const last = open.at(-1);
    // A text between two steps belongs to the first, or the numbers would start again.
    if (between?.length) last?.list.lastElementChild?.append(...between);
    let list = last?.list;
    if (!last || last.level < level || last.list.localName !== name) {
      list = document.createElement(name);
      if (!last) paragraph.before(list);
      else if (last.level < level) last.list.lastElementChild?.append(list);
      else {
        last.list.after(list);
        open.pop();
      }
      open.push({ list, level });
    }
    const item = document.createElement('li');
    item.append(...paragraph.childNodes);
    list?.append(item);
    paragraph.remove();
  }
}
