import type { MenuItem, MyMenu } from 'app/vantor/hooks/menu/MyMenu';

/** In pixels. Fixed, so that row positions need no measuring. */
export const ROW_HEIGHT = 40;

const ROOT = 'menuRoot';

/** An entry as a row of the tree shows it. */
export interface MenuNode {
  id: string;
  name: string;
  typeName: string;
  children?: string[];
  nestingLevel: number;
  /** The parent node's id. */
  parent?: string;
  /** Below the top level. */
  isLeaf: boolean;
  defaultHeight: number;
  isOpenByDefault: boolean;
  href: string;
  iconUrl: string;
  svgIcon?: MenuItem['svgIcon'];
  formType: string;
  allowCreate: boolean;
  creationType: NonNullable<MenuItem['creationType']>;
}

/** The invisible root, above the rows of the top level. */
const constructNode = (overrides: Partial<MenuNode> = {}): MenuNode => ({
  id: ROOT,
  name: '',
  typeName: 'root',
  nestingLevel: 0,
  isLeaf: false,
  defaultHeight: 0,
  isOpenByDefault: true,
  href: '',
  iconUrl: '',
  formType: '',
  allowCreate: false,
  creationType: 'room',
  ...overrides,
});

const nodeBelow = (parent: MenuNode, item: MenuItem): MenuNode => ({
  id: item.id,
  name: item.value ?? '',
  typeName: item.__typename,
  children: item.children,
  nestingLevel: parent.nestingLevel + 1,
  parent: parent.id,
  isLeaf: parent.id !== ROOT,
  defaultHeight: ROW_HEIGHT,
  isOpenByDefault: item.expand ?? true,
  href: item.href ?? '',
  iconUrl: item.iconUrl ?? '',
  svgIcon: item.svgIcon,
  formType: item.linkFormType ?? '',
  allowCreate: item.allowCreate ?? false,
  creationType: item.creationType ?? 'room',
});

export interface MenuRow {
  /** The node's path: an entry may appear in several categories, but only once in each. */
  key: string;
  data: MenuNode;
  isOpen: boolean;
  /** The row's 1-based position among its siblings. */
  position: number;
  siblings: number;
}

interface Walk {
  menuRoot: string[];
  menuItems: MyMenu['menuItems'];
  isOpen: (node: MenuNode) => boolean;
}

/** Flattens the tree into its visible rows, skipping the children of closed categories. */
export function walkMenu({ menuRoot, menuItems, isOpen }: Walk): MenuRow[] {
  const rows: MenuRow[] = [];
  const walkBelow = (parent: MenuNode, above: string[]) => {
    const items = [...new Set(parent.children)].flatMap((id) => {
      // Guards against a category that contains itself.
      const item = above.includes(id) ? undefined : menuItems[id];
      return item ?? [];
    });
    items.forEach((item, index) => {
      const data = nodeBelow(parent, item);
      const path = [...above, data.id];
      const row = {
        key: path.join('/'),
        data,
        isOpen: isOpen(data),
        position: index + 1,
        siblings: items.length,
      };
      rows.push(row);
      if (row.isOpen) walkBelow(data, path);
    });
  };
  walkBelow(constructNode({ children: menuRoot }), []);
  return rows;
}
