import {
  NestingLine,
  PositionedRow,
  treeItemProps,
} from 'app/_components/MenuRedesign/Shared/treeItem';
import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';
import { memo, type RefCallback, useId } from 'react';
import type { MenuRow } from '../model/walkMenu';
import { TreeNode } from './TreeNode';

interface StyledNodeProps {
  row: MenuRow;
  /** Pixels from the top of the list. */
  top: number;
  isActive: boolean;
  isSelected: boolean;
  ref: RefCallback<HTMLElement> | null;
}

/** An absolutely positioned row, with a nesting line if it is inside a category. */
export const StyledNode = memo(function StyledNode(props: StyledNodeProps) {
  const { row, top, isActive, isSelected, ref } = props;
  const { data, isOpen } = row;
  const isWide = useDrawerContext()?.isMenuConditionalStyleVisible;
  const labelId = useId();
  return (
    <PositionedRow role="none" title={data.name} style={{ top }}>
      {data.isLeaf && isWide && <NestingLine />}
      <TreeNode
        data={data}
        isOpen={isOpen}
        isSelected={isSelected}
        isActive={isActive}
        labelId={labelId}
        item={{ ref, ...treeItemProps(row, labelId, isActive) }}
      />
    </PositionedRow>
  );
});
