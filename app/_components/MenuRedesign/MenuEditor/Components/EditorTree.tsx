import { ROW_HEIGHT } from 'app/_components/MenuRedesign/Menu/model/walkMenu';
import { useTreeFocus } from 'app/_components/MenuRedesign/Menu/tree/useTreeFocus';
import { useVisibleRows } from 'app/_components/MenuRedesign/Menu/tree/useVisibleRows';
import { StyledTreeComponent } from 'app/_components/MenuRedesign/Shared/rows';
import { useModal } from 'app/_components/Modals';
import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { useMenuEditorContext } from '../Context/MenuEditorContext';
import { editorRows } from '../model/editorRows';
import { StyledNode } from './StyledNode';

/** The working copy as a virtualized tree. Opening and closing categories here is never saved. */
export function EditorTree() {
  const { menuRoot, menuItems, filterActive } = useMenuEditorContext();
  const [openCategories, setOpenCategories] = useState<Record<string, boolean>>({});
  const label = useTranslate({ id: 'edit_menu' });
  const rows = useMemo(
    () => editorRows({ menuRoot, menuItems, filterActive, openCategories }),
    [menuRoot, menuItems, filterActive, openCategories],
  );

  const list = useRef<HTMLDivElement>(null);
  const activeRow = useRef<HTMLDivElement>(null);
  const { isInRange, reveal } = useVisibleRows(list);
  const { activeKey, ...focusEvents } = useTreeFocus({ rows, activeRow, reveal });

  useLayoutEffect(() => {
    if (filterActive) reveal(0);
  }, [filterActive, reveal]);

  // A dialog can't return the focus to a row that it removed or moved into a closed category.
  const { isOpen: hasDialog } = useModal();
  const hadDialog = useRef(false);
  useEffect(() => {
    if (hadDialog.current && !hasDialog && document.activeElement === document.body) {
      activeRow.current?.focus({ preventScroll: true });
    }
    hadDialog.current = hasDialog;
  }, [hasDialog]);

  return (
    <List ref={list}>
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
            const toggle = () => {
              if (!filterActive)
                setOpenCategories({ ...openCategories, [row.data.id]: !row.isOpen });
            };
            return (
              <StyledNode
                key={row.key}
                ref={isActive ? activeRow : null}
                row={row}
                top={index * ROW_HEIGHT}
                isActive={isActive}
                toggle={toggle}
              />
            );
          })}
        </Rows>
      )}
    </List>
  );
}

const List = styled(StyledTreeComponent)`
  flex: 1 1 0;
  padding: 0.25rem 0;
`;

const Rows = styled.div`
  position: relative;
`;
