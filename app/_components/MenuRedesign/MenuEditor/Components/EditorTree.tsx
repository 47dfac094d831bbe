import type { MenuRow } from 'app/_components/MenuRedesign/Menu/model/walkMenu';
import { useVirtualTree } from 'app/_components/MenuRedesign/Menu/tree/useVirtualTree';
import { StyledTreeComponent } from 'app/_components/MenuRedesign/Shared/rows';
import { useModal } from 'app/_components/Modals/ModalContext';
import { isFocusLost } from 'app/_helpers/isFocusLost';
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

  const { list, activeRow, reveal, nodes, treeProps } = useVirtualTree(rows);
  const toggle = ({ data, isOpen }: MenuRow) => {
    if (!filterActive) setOpenCategories({ ...openCategories, [data.id]: !isOpen });
  };

  useLayoutEffect(() => {
    if (filterActive) reveal(0);
  }, [filterActive, reveal]);

  // A dialog can't return the focus to a row that it removed or moved into a closed category.
  const { isOpen: hasDialog } = useModal();
  const hadDialog = useRef(false);
  useEffect(() => {
    if (hadDialog.current && !hasDialog && isFocusLost()) {
      activeRow.current?.focus({ preventScroll: true });
    }
    hadDialog.current = hasDialog;
  }, [hasDialog, activeRow]);

  return (
    <List ref={list}>
      {rows.length > 0 && (
        <div role="tree" aria-label={label} {...treeProps}>
          {nodes.map((node) => (
            <StyledNode key={node.row.key} {...node} toggle={() => toggle(node.row)} />
          ))}
        </div>
      )}
    </List>
  );
}

const List = styled(StyledTreeComponent)`
  flex: 1 1 0;
  padding: 0.25rem 0;
`;
