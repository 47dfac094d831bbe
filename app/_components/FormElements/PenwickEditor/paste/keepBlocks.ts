import { BLOCKS, isBlank } from '../blocks';

/** Stored texts don't have these. The sanitiser leaves only their content, which would run together. */
const OTHER_BLOCKS =
  'address, article, aside, center, dd, details, dialog, dl, dt, fieldset, figcaption, figure, footer, form, header, hgroup, legend, main, nav, search, section, summary';
const LISTS = 'menu, dir';
const SHOWN_AS_BLOCK =
  /(?:^|;)\s*display:\s*(?:block|flex|flow-root|grid|list-item|table)\s*(?:;|$)/;

function rename(element: Element, name: string) {
  const renamed = element.ownerDocument.createElement(name);
  for (const attribute of element.attributes)
    renamed.setAttributeNode(attribute.cloneNode() as Attr);
  renamed.append(...element.childNodes);
  element.replaceWith(renamed);
}

const hasOnlyBlocks = ({ childNodes }: Element) =>
  [...childNodes].every((node) =>
    node instanceof Element ? node.matches(`${BLOCKS}, ${OTHER_BLOCKS}`) : isBlank(node),
  );

/** Gives a copied text a line wherever its page had one. */
export function keepBlocks(copied: Element) {
  for (const element of copied.querySelectorAll(
    `[style*="display:"]:not(${BLOCKS}, ${OTHER_BLOCKS})`,
  )) {
    const isAlone = !element.previousSibling && !element.nextSibling;
    const isEmpty = !element.textContent.trim() && !element.matches('img, :has(img)');
    if (isAlone || isEmpty || !SHOWN_AS_BLOCK.test(element.getAttribute('style') ?? '')) continue;
    const line = element.ownerDocument.createElement('div');
    element.replaceWith(line);
    line.append(element);
  }
  for (const list of copied.querySelectorAll(LISTS)) rename(list, 'ul');
  // A parser would end a paragraph at the first block in it.
  for (const block of copied.querySelectorAll(`${OTHER_BLOCKS}, p:has(div)`)) {
    if (block.hasAttribute('style') || !hasOnlyBlocks(block)) rename(block, 'div');
    else block.replaceWith(...block.childNodes);
  }
}
