import type { MenuRow } from './walkMenu';

const isCategory = ({ data }: MenuRow) => data.typeName === 'Category';

/** What a key does in the tree: it leads to another row, presses the current one, or means nothing here. */
export function moveInTree(rows: MenuRow[], at: number, key: string): number | 'press' | undefined {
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
      return 'press';
    case 'ArrowRight': {
      if (!isCategory(row)) return at;
      if (!row.isOpen) return 'press';
      return (rows[at + 1]?.data.nestingLevel ?? 0) > level ? at + 1 : at;
    }
    case 'ArrowLeft': {
      if (isCategory(row) && row.isOpen) return 'press';
      const parent = rows.findLastIndex(
        ({ data }, index) => index < at && data.nestingLevel < level,
      );
      return parent < 0 ? at : parent;
    }
    default:
      return undefined;
  }
}

/** The next row whose label begins with what was typed; from the last row the search goes on at the top. */
export function findRowByText(rows: MenuRow[], at: number, typed: string): number {
  const text = typed.toLowerCase();
  // A first letter leads on to the next row; more letters may still mean the row that it has led to.
  const start = typed.length > 1 ? at : at + 1;
  const order = rows.map((_, index) => (start + index) % rows.length);
  return order.find((index) => rows[index]?.data.name.toLowerCase().startsWith(text)) ?? at;
}
