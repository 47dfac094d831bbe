/** Elements that begin and end a line. */
export const BLOCKS =
  'p, div, h1, h2, h3, h4, h5, h6, blockquote, pre, ul, ol, li, table, caption, colgroup, col, thead, tbody, tfoot, tr, td, th, hr';

/** What a text can stand in. */
export const LINES = `${BLOCKS}, pre > code`;

const ENTERED = `:is(${LINES}):not(hr)`;

/** The caret can't stand beside these: browsers stop in them, or write outside any paragraph. */
export const CLOSED = 'pre, blockquote, table, hr';

/** Towards the start or the end of the text. */
export type Side = 'previousSibling' | 'nextSibling';

export const isBlank = ({ textContent }: Node) => !textContent?.replaceAll('\uFEFF', '').trim();

export const isBlankText = (node: Node | null): node is Text =>
  node instanceof Text && isBlank(node);

export const elementAt = (node?: Node | null) =>
  node instanceof Element ? node : node?.parentElement;

const AREA = '[contenteditable]';

/** The whole text around a node, unless that is only a copy. */
export const areaAround = (node: Node) =>
  // biome-ignore lint/plugin: this is where the text ends
  elementAt(node)?.closest(AREA);

/**
 * The closest matching element around a node, within the text. The page may have the editor itself in a list
 * or a table, such as in a thread of comments.
 */
export function closest<Found extends Element = HTMLElement>(
  node: Node | null | undefined,
  selector: string,
) {
  // biome-ignore lint/plugin: it stops where the text ends
  const found = elementAt(node)?.closest<Found>(`${selector}, ${AREA}`);
  return found?.matches(AREA) ? undefined : (found ?? undefined);
}

/**
 * A copy that one can change. Don't use `cloneRange`: in Firefox, the copy of a selection still deletes what
 * that spanned.
 */
export function copyOf(range: AbstractRange): Range;
export function copyOf(range?: AbstractRange): Range | undefined;
export function copyOf(range?: AbstractRange) {
  if (!range) return undefined;
  const copy = document.createRange();
  copy.setStart(range.startContainer, range.startOffset);
  copy.setEnd(range.endContainer, range.endOffset);
  return copy;
}

export function textsIn(element: Element) {
  const walker = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  const texts: Text[] = [];
  while (walker.nextNode()) texts.push(walker.currentNode as Text);
  return texts;
}

export const isBlock = (node: Node) => node instanceof Element && node.matches(BLOCKS);

export const isEmpty = (element: Element) =>
  isBlank(element) && !element.querySelector('img, iframe');

/** Such as the paragraph that was begun below a horizontal line. The caret can't stand in it. */
export const hasNoLine = (node: Node) =>
  // A no-break space holds a line open.
  !/[^ \t\r\n\uFEFF]/.test(node.textContent ?? '') &&
  !(
    node instanceof Element &&
    (node.matches(CLOSED) || node.querySelector(`br, img, iframe, li, ${CLOSED}`))
  );

/** What is beside a block on this side. */
export function beside(node: Node, side: Side) {
  let found = node[side];
  while (isBlankText(found)) found = found[side];
  return found;
}

/** The block itself, or the first or last one in a `div` or a list. */
export function edgeOf(block: Node | null, side: Side): Node | null {
  if (!(block instanceof Element && block.matches('div, ul, ol, li'))) return block;
  const isEnd = side === 'nextSibling';
  const edge = isEnd ? block.lastChild : block.firstChild;
  const inner = isEnd ? 'previousSibling' : 'nextSibling';
  return edgeOf(isBlankText(edge) ? beside(edge, inner) : edge, side);
}

/** Puts the caret where it arrives when it moves into a block towards this side. */
export function enterBlock(block: Node, side: Side) {
  const isForward = side === 'nextSibling';
  let line = block;
  for (let edge: Node | undefined = block; edge instanceof Element && edge.matches(ENTERED); ) {
    line = edge;
    const lines: Node[] = [...edge.childNodes].filter(
      (child) => child.nodeName !== 'COLGROUP' && !isBlankText(child),
    );
    edge = lines.at(isForward ? 0 : -1);
  }
  const selection = document.getSelection();
  selection?.selectAllChildren(line);
  if (isForward) selection?.collapseToStart();
  else selection?.collapseToEnd();
}

export function showsNothing(range: Range) {
  const content = range.cloneContents();
  return isBlank(content) && !content.querySelector(`img, iframe, ${BLOCKS}`);
}

/** Whether there is nothing between the caret and that end of a block around it. */
export function isAtEdge(block: Element, caret: Range, side: Side): boolean {
  const { startContainer, startOffset } = caret;
  const inner = closest(startContainer, BLOCKS);
  const rest = document.createRange();
  if (inner && inner !== block) {
    rest.selectNode(inner);
    rest.collapse(side === 'previousSibling');
    return isAtEdge(inner, caret, side) && isAtEdge(block, rest, side);
  }
  rest.selectNodeContents(block);
  if (side === 'nextSibling') rest.setStart(startContainer, startOffset);
  else rest.setEnd(startContainer, startOffset);
  return showsNothing(rest);
}

export function createEmptyLine() {
  const line = document.createElement('p');
  line.append(document.createElement('br'));
  return line;
}

/**
 * Gives a text beside blocks, such as the start of a copied list item, a paragraph of its own. With a
 * node, only the text around that.
 */
export function wrapTexts(box: Element, around?: Node) {
  const nodes = [...box.childNodes];
  if (!around && !nodes.some(isBlock)) return;
  let line: ChildNode[] = [];
  const wrap = () => {
    // A caret at the start of the text belongs to it.
    const first = line.find((node) => node === around || !isBlankText(node));
    if (first && (!around || line.some((node) => node.contains(around)))) {
      const paragraph = document.createElement('p');
      first.before(paragraph);
      paragraph.append(...line.slice(line.indexOf(first)));
    }
    line = [];
  };
  for (const node of nodes) {
    if (isBlock(node)) wrap();
    else line.push(node);
  }
  wrap();
}

export function rename(element: Element, name: string) {
  const renamed = element.ownerDocument.createElement(name);
  for (const attribute of element.attributes)
    renamed.setAttributeNode(attribute.cloneNode() as Attr);
  renamed.append(...element.childNodes);
  element.replaceWith(renamed);
}
