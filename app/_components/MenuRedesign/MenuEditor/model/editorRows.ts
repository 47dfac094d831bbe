import { type MenuRow, walkMenu } from 'app/_components/MenuRedesign/Menu/model/walkMenu';
import type { PlacedItems } from './displayMenu';

interface EditorView {
  menuRoot: string[];
  menuItems: PlacedItems;
  filterActive: boolean;
  /** The categories that were opened or closed in the editor. */
  openCategories: Readonly<Record<string, boolean>>;
}

/**
 * The visible rows: the tree, or a flat list of matches. Rows are keyed by id where that is unique,
 * so that a moved row keeps its element and with it the focus.
 */
export function editorRows({ filterActive, openCategories, ...menu }: EditorView): MenuRow[] {
  const rows = walkMenu({
    ...menu,
    isOpen: ({ id, typeName, isOpenByDefault }) =>
      !filterActive &&
      (typeName !== 'Category' || (openCategories[id] ?? Boolean(isOpenByDefault))),
  });
  const seen = new Set<string>();
  return rows.map((row) => {
    const key = seen.has(row.data.id) ? `/${row.key}` : row.data.id;
    seen.add(row.data.id);
    return { ...row, key };
  });
}
