import { sidebarColor } from 'app/_components/MenuRedesign/Shared/sidebarColors';
import { useDrawerContext } from 'app/navigation/DrawerContext';
import { styled } from 'lib/styling';
import { memo, type Ref, useId } from 'react';
import { type MenuRow, ROW_HEIGHT } from '../model/walkMenu';
import { TreeNode } from './TreeNode';

interface StyledNodeProps {
  row: MenuRow;
  /** Pixels from the top of the list. */
  top: number;
  isActive: boolean;
  isSelected: boolean;
  ref: Ref<HTMLDivElement>;
}

/** An absolutely positioned row, with a nesting line if it is inside a category. */
export const StyledNode = memo(function StyledNode(props: StyledNodeProps) {
  const { row, top, isActive, isSelected, ref } = props;
  const { data, isOpen, position, siblings } = row;
  const isWide = useDrawerContext()?.isMenuConditionalStyleVisible;
  const labelId = useId();
  return (
    <PositionedRow role="none" style={{ top }}>
      {data.isLeaf && isWide && <NestingLine />}
      <TreeNode
        data={data}
        isOpen={isOpen}
        isSelected={isSelected}
        isActive={isActive}
        labelId={labelId}
        item={{
          ref,
          role: 'treeitem',
          tabIndex: isActive ? 0 : -1,
          title: data.name,
          'data-key': row.key,
          'aria-labelledby': labelId,
          'aria-level': data.nestingLevel,
          'aria-posinset': position,
          'aria-setsize': siblings,
        }}
      />
    </PositionedRow>
  );
});

const PositionedRow = styled.div`
  position: absolute;
  right: 0;
  left: 0;
  height: ${ROW_HEIGHT}px;
  cursor: pointer;
  user-select: none;
`;

const NestingLine = styled.div`
  position: absolute;
  top: 0;
  bottom: 0;
  left: 3px;
  width: 1px;
  background: ${sidebarColor('icon')};
  opacity: 0.5;
`;
