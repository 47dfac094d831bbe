import type { MenuRow } from 'app/_components/MenuRedesign/Menu/model/walkMenu';
import {
  NestingLine,
  PositionedRow,
  treeItemProps,
} from 'app/_components/MenuRedesign/Shared/treeItem';
import { type RefCallback, useId } from 'react';
import { TreeNode } from './TreeNode';

const INDENT_REM = 1;

interface StyledNodeProps {
  row: MenuRow;
  /** Pixels from the top of the list. */
  top: number;
  isActive: boolean;
  toggle: () => void;
  ref: RefCallback<HTMLElement> | null;
}

/** An absolutely positioned row, indented by its depth. */
export function StyledNode({ row, top, isActive, toggle, ref }: StyledNodeProps) {
  const { data, isOpen } = row;
  const labelId = useId();
  return (
    <PositionedRow
      role="none"
      title={data.name}
      style={{ top, left: `${(data.nestingLevel - 1) * INDENT_REM}rem` }}
    >
      {data.isLeaf && <NestingLine />}
      <TreeNode
        {...{ data, isOpen, isActive, toggle, labelId }}
        item={{ ref, ...treeItemProps(row, labelId, isActive) }}
      />
    </PositionedRow>
  );
}
