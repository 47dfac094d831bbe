import { StyledTreeComponent } from 'app/_components/MenuRedesign/Shared/rows';
import { useHistory } from 'app/_helpers/history';
import { useTranslate } from 'app/_translate';
import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';
import { useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { useMenuContext } from '../Context/MenuContext';
import { isLinkSelected } from '../model/isLinkSelected';
import { walkMenu } from '../model/walkMenu';
import { StyledNode } from './StyledNode';
import { useVirtualTree } from './useVirtualTree';

/** The menu as a virtualized tree: only rows near the viewport are rendered. */
export function TreeComponent() {
  const { menuRoot, menuItems, openCategories, filteredItems, shouldScrollIntoViewRef } =
    useMenuContext();
  const { isSidebarOpen, isExpanded = true } = useDrawerContext() ?? {};
  const { location } = useHistory();
  const label = useTranslate({ id: 'menu' });

  const rows = useMemo(
    () =>
      walkMenu({
        menuRoot,
        menuItems,
        isOpen: ({ id, isOpenByDefault }) => openCategories[id] ?? isOpenByDefault,
      }),
    [menuRoot, menuItems, openCategories],
  );
  const selectedRows = useMemo(
    () =>
      rows.filter(({ data }) => data.typeName === 'Link' && isLinkSelected(data.href, location)),
    [rows, location],
  );
  const [selectedRow] = selectedRows;

  const { list, reveal, nodes, treeProps } = useVirtualTree(rows, selectedRow?.key);

  // biome-ignore lint/correctness/useExhaustiveDependencies: opening the sidebar sets the ref
  useEffect(() => {
    if (!shouldScrollIntoViewRef.current || !selectedRow) return;
    shouldScrollIntoViewRef.current = false;
    reveal(rows.indexOf(selectedRow));
  }, [shouldScrollIntoViewRef, rows, selectedRow, reveal, isSidebarOpen]);

  // New results start at the top. Skipped on mount, where scrolling would only force a layout.
  const shownResults = useRef(filteredItems);
  useLayoutEffect(() => {
    if (shownResults.current !== filteredItems) reveal(0);
    shownResults.current = filteredItems;
  }, [reveal, filteredItems]);

  return (
    <StyledTreeComponent ref={list} style={{ scrollbarWidth: isExpanded ? undefined : 'none' }}>
      {rows.length > 0 && (
        <div role="tree" aria-label={label} {...treeProps}>
          {nodes.map((node) => (
            <StyledNode key={node.row.key} {...node} isSelected={selectedRows.includes(node.row)} />
          ))}
        </div>
      )}
    </StyledTreeComponent>
  );
}
