import createFilter from 'dompurify';
import { limitMarks } from 'lib/limitMarks';
import { limitElements } from 'lib/parseHTML';
import { isSafeUrl } from 'lib/url';
import { filterStyle, hasUsualSizes } from './filterStyle';
import { isImageUrl } from './isImageUrl';
import { safeEmbedUrl } from './videos';

const words = (text: string) => text.split(' ');

/** Elements that rich text needs. Any other one is replaced by its content. */
const ALLOWED_TAGS = [
  ...words('p div span br hr h1 h2 h3 h4 h5 h6 blockquote strong b em i u s strike sub sup small'),
  ...words('font code pre ul ol li table caption colgroup col thead tbody tfoot tr th td a img'),
  'iframe',
];

/** Elements that are removed together with their content. */
const DROPPED_TAGS = [
  ...words('script noscript template style object embed applet frame frameset base link meta'),
  ...words('form input button select textarea svg math iframe'),
];

const COMMON_ATTRS = words(
  'class style title alt width height align valign border cellpadding cellspacing colspan rowspan dir',
);
const ATTRS_BY_TAG: Record<string, string[]> = {
  a: [...COMMON_ATTRS, 'href', 'target', 'rel'],
  img: [...COMMON_ATTRS, 'src'],
  iframe: words('src width height frameborder allowfullscreen'),
};

const SIZE_ATTRS = words('width height border cellpadding cellspacing');

const ALL_ATTRS = [...new Set([...COMMON_ATTRS, ...Object.values(ATTRS_BY_TAG).flat()])];

/** Table fields that the spans of one text may add. Browsers need minutes to lay out millions. */
const MAX_SPANNED = 100_000;
/** Pictures are requests. A player is a page of its own, and weighs as much as ten. */
const MAX_PICTURES = 1000;
/** In the text that is being filtered. */
let [spanned, pictures] = [0, 0];

/** The fields that spanning cells cover, and those of the columns that only spans make. */
function countSpanned(rows: HTMLTableRowElement[]): number {
  let covered = 0;
  let [mostCells, mostColumns] = [0, 0];
  for (const { cells } of rows) {
    let columns = 0;
    for (const { colSpan, rowSpan } of cells) {
      columns += colSpan;
      // 0 stands for all remaining rows.
      const fields = colSpan * (rowSpan || rows.length);
      if (fields > 1) covered += fields;
    }
    mostCells = Math.max(mostCells, cells.length);
    mostColumns = Math.max(mostColumns, columns);
  }
  return covered + (mostColumns - mostCells) * rows.length;
}

function limitSpans(table: HTMLTableElement): void {
  const rows = [...table.rows];
  spanned += countSpanned(rows);
  if (spanned <= MAX_SPANNED) return;
  for (const cell of rows.flatMap(({ cells }) => [...cells])) {
    cell.removeAttribute('colspan');
    cell.removeAttribute('rowspan');
  }
}

// A private instance, because hooks on the shared one would affect every importer.
const filter = createFilter(window);

filter.addHook('uponSanitizeElement', (node, { tagName }) => {
  if (tagName === 'table') limitSpans(node as HTMLTableElement);
  if (tagName === 'img' && ++pictures > MAX_PICTURES) (node as Element).remove();
  if (tagName !== 'iframe') return;
  pictures += 10;
  const frame = node as HTMLIFrameElement;
  const player = safeEmbedUrl(frame.getAttribute('src') ?? '');
  if (player && pictures <= MAX_PICTURES) frame.setAttribute('src', player);
  else frame.remove();
});

filter.addHook('uponSanitizeAttribute', (element, attribute) => {
  const { attrName: name, attrValue: value } = attribute;
  const kept = ATTRS_BY_TAG[element.nodeName.toLowerCase()] ?? COMMON_ATTRS;
  if (!kept.includes(name)) attribute.keepAttr = false;
  else if (name === 'href') attribute.keepAttr = isSafeUrl(value);
  else if (SIZE_ATTRS.includes(name)) attribute.keepAttr = hasUsualSizes(value);
  else if (name === 'src') attribute.keepAttr = isImageUrl(value);
  else if (name === 'style') {
    attribute.attrValue = filterStyle(value);
    attribute.keepAttr = Boolean(attribute.attrValue);
  }
});

/**
 * Sanitises member-written HTML: removes anything that could run code, submit data or escape its
 * container, and what would keep a browser busy for long. The editor's own output passes through
 * unchanged.
 */
export function filterHTML(html: string): string {
  [spanned, pictures] = [0, 0];
  const filtered = filter.sanitize(limitElements(html), {
    ALLOWED_TAGS,
    FORBID_CONTENTS: DROPPED_TAGS,
    ALLOWED_ATTR: ALL_ATTRS,
    ALLOW_ARIA_ATTR: false,
    ALLOW_DATA_ATTR: false,
    // Allowed URLs depend on the element, so the hook above checks them.
    ALLOWED_URI_REGEXP: /^/,
  });
  return limitMarks(filtered);
}
