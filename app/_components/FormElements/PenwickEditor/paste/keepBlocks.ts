import { BLOCKS, isBlank, rename } from '../blocks';

/** Stored texts don't have these. The sanitiser leaves only their content, which would run together. */
const OTHER_BLOCKS =
  'address, article, aside, center, dd, details, dialog, dl, dt, fieldset, figcaption, figure, footer, form, header, hgroup, legend, main, nav, search, section, summary';
const LISTS = 'menu, dir';
const SHOWN_AS_BLOCK = ['block', 'flex', 'flow-root', 'grid', 'list-item', 'table', 'table-cell'];

const displayOf = (element: Element | null) =>
  /(?:^|;)\s*display:\s*([a-z-]+)/.exec(element?.getAttribute('style') ?? '')?.[1] ?? '';

/** Each item of a flex or grid box is a block, too. */
const isShownAsBlock = (element: Element) =>
  SHOWN_AS_BLOCK.includes(displayOf(element)) ||
  ['flex', 'grid'].includes(displayOf(element.parentElement));

const isAnyBlock = (node: Node) =>
  node instanceof Element && node.matches(`${BLOCKS}, ${OTHER_BLOCKS}`);

const hasOnlyBlocks = ({ childNodes }: Element) =>
  [...childNodes].every(
    (node) => isAnyBlock(node) || (!(node instanceof Element) && isBlank(node)),
  );

const lettersOf = (text: string | null) => text?.replace(/\s+/g, '') ?? '';

const isInvisible = (node: Node) =>
  !lettersOf(node.textContent) && !(node instanceof Element && node.matches('img, :has(img)'));

/** Whether the block around it shows nothing else. */
const isAlone = (element: Element): boolean => {
  const parent = element.parentElement;
  if (!parent) return true;
  const isOnly = [...parent.childNodes].every((node) => node === element || isInvisible(node));
  return isOnly && (parent.matches('body') || isAnyBlock(parent) || isAlone(parent));
};

function putOnLine(node: ChildNode) {
  const line = document.createElement('div');
  node.replaceWith(line);
  line.append(node);
}

/** How many letters there are up to the end of each text. */
function endsOf(texts: (string | null)[]) {
  let end = 0;
  return texts.map((text) => {
    end += lettersOf(text).length;
    return end;
  });
}

/** Copied items of a flex or grid box may come without the box. Then only the plain text has their lines. */
function keepItems(copied: Element, text: string) {
  // A text above a list may be the rest of an item, which goes on at the caret.
  const isText = copied.querySelector(':scope > :is(br, ul, ol)');
  if (isText || lettersOf(copied.textContent) !== lettersOf(text)) return;
  const items = [...copied.childNodes].filter(({ textContent }) => lettersOf(textContent));
  const lineEnds = new Set(endsOf(text.split('\n')));
  if (
    items.length < 2 ||
    !endsOf(items.map((item) => item.textContent)).every((end) => lineEnds.has(end))
  )
    return;
  for (const item of items) if (!isAnyBlock(item)) putOnLine(item);
}

/** Gives a copied text a line wherever its page had one. */
export function keepBlocks(copied: Element, text: string) {
  keepItems(copied, text);
  for (const element of copied.querySelectorAll(
    `:is([style*="display:"], [style*="display:"] > *):not(${BLOCKS}, ${OTHER_BLOCKS})`,
  )) {
    if (isShownAsBlock(element) && !isInvisible(element) && !isAlone(element)) putOnLine(element);
  }
  for (const list of copied.querySelectorAll(LISTS)) rename(list, 'ul');
  // A parser would end a paragraph at the first block in it.
  for (const block of copied.querySelectorAll(`${OTHER_BLOCKS}, p:has(div)`)) {
    if (block.hasAttribute('style') || !hasOnlyBlocks(block)) rename(block, 'div');
    else block.replaceWith(...block.childNodes);
  }
}
