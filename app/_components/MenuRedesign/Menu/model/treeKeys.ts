import type { MenuRow } from './walkMenu';

const isCategory = ({ data }: MenuRow) => data.typeName === 'Category';

/** Maps a key to the row index to focus, 'click' for the current row, or undefined if unhandled. */
export function moveInTree(rows: MenuRow[], at: number, key: string): number | 'click' | undefined {
  const row = rows[at];
  if (!row) return undefined;
  const last = rows.length - 1;
  const level = row.data.nestingLevel;
  switch (key) {
    case 'ArrowDown':
      return Math.min(at + 1, last);
    case 'ArrowUp':
      return Math.max(at - 1, 0);
    case 'Home':
      return 0;
    case 'End':
      return last;
    case 'Enter':
    case ' ':
      return 'click';
    case 'ArrowRight': {
      if (!isCategory(row)) return at;
      if (!row.isOpen) return 'click';
      return (rows[at + 1]?.data.nestingLevel ?? 0) > level ? at + 1 : at;
    }
    case 'ArrowLeft': {
      if (isCategory(row) && row.isOpen) return 'click';
      const parent = rows.findLastIndex(
        ({ data }, index) => index < at && data.nestingLevel < level,
      );
      return parent < 0 ? at : parent;
    }
    default:
      return undefined;
  }
}

/** Type-ahead: the next row whose label starts with the typed text, wrapping around at the end. */
export function findRowByText(rows: MenuRow[], at: number, typed: string): number {
  const text = typed.toLowerCase();
  // The first letter searches from the next row; further letters may still match the current one.
  const start = typed.length > 1 ? at : at + 1;
  const order = rows.map((_, index) => (start + index) % rows.length);
  return order.find((index) => rows[index]?.data.name.toLowerCase().startsWith(text)) ?? at;
}
