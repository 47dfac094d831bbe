import { MenuSection, type MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { isCategory, MENU_ROOT } from './containers';

/** A category that items can be moved into. */
interface CategoryParent {
  key: string;
  value: string;
  label: string;
  children: string[];
  disabled?: boolean;
}

/** By id, in display order. */
export type CategoryParents = ReadonlyMap<string, CategoryParent>;

/** The top level, then the categories depth first. Nested ones are marked with a star. */
export function getCategoryParents(
  { order, menuItems }: MyMenu,
  rootLabel: string,
): CategoryParents {
  const eligible = Object.values(menuItems)
    .filter(isCategory)
    .filter(({ id }) => id !== MenuSection.favorites);
  const nested = new Set(eligible.flatMap(({ children = [] }) => children));
  const parents = new Map<string, CategoryParent>([
    [MENU_ROOT, { key: MENU_ROOT, value: MENU_ROOT, label: rootLabel, children: order }],
  ]);

  const getRecursiveChildrenCategoryOrder = (id: string) => {
    const category = menuItems[id];
    if (!isCategory(category) || id === MenuSection.favorites || parents.has(id)) return;
    const { value = '', children = [] } = category;
    parents.set(id, {
      key: id,
      value: id,
      label: `${value} ${nested.has(id) ? '*' : ''}`,
      children,
    });
    children.forEach(getRecursiveChildrenCategoryOrder);
  };
  order.forEach(getRecursiveChildrenCategoryOrder);
  return parents;
}

/** A category may only go to the top level or into another category that isn't nested itself. */
export function restrictNesting(parents: CategoryParents, selfId: string): CategoryParents {
  const nested = new Set(
    [...parents.values()].flatMap(({ key, children }) => (key === MENU_ROOT ? [] : children)),
  );
  return new Map(
    [...parents].map(([id, parent]) => [
      id,
      { ...parent, disabled: id !== MENU_ROOT && (id === selfId || nested.has(id)) },
    ]),
  );
}
