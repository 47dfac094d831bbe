import { StyledTreeComponent } from 'app/_components/MenuRedesign/Shared/rows';
import { useHistory } from 'app/_helpers/history';
import { useTranslate } from 'app/_translate';
import { useDrawerContext } from 'app/navigation/DrawerContext';
import { styled } from 'lib/styling';
import { useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { useMenuContext } from '../Context/MenuContext';
import { isLinkSelected } from '../model/isLinkSelected';
import { ROW_HEIGHT, walkMenu } from '../model/walkMenu';
import { StyledNode } from './StyledNode';
import { useTreeFocus } from './useTreeFocus';
import { useVisibleRows } from './useVisibleRows';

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

  const list = useRef<HTMLDivElement>(null);
  const activeRow = useRef<HTMLDivElement>(null);
  const { isInRange, reveal } = useVisibleRows(list);
  const { activeKey, ...focusEvents } = useTreeFocus({
    rows,
    selectedKey: selectedRow?.key,
    activeRow,
    reveal,
  });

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
        <Rows
          role="tree"
          aria-label={label}
          style={{ height: rows.length * ROW_HEIGHT }}
          {...focusEvents}
        >
          {rows.map((row, index) => {
            const isActive = row.key === activeKey;
            if (!isActive && !isInRange(index)) return null;
            return (
              <StyledNode
                key={row.key}
                ref={isActive ? activeRow : null}
                row={row}
                top={index * ROW_HEIGHT}
                isActive={isActive}
                isSelected={selectedRows.includes(row)}
              />
            );
          })}
        </Rows>
      )}
    </StyledTreeComponent>
  );
}

const Rows = styled.div`
  position: relative;
`;
