import { styled } from 'lib/styling';
import { type MenuRow, ROW_HEIGHT } from '../Menu/model/walkMenu';
import { sidebarColor } from './sidebarColors';

/** The role and ARIA attributes of a row. `useTreeFocus` finds it by `data-key`. */
export const treeItemProps = (row: MenuRow, labelId: string, isActive: boolean) => ({
  role: 'treeitem',
  tabIndex: isActive ? 0 : -1,
  'data-key': row.key,
  'aria-labelledby': labelId,
  'aria-level': row.data.nestingLevel,
  'aria-posinset': row.position,
  'aria-setsize': row.siblings,
});

export const PositionedRow = styled.div`
  position: absolute;
  right: 0;
  left: 0;
  height: ${ROW_HEIGHT}px;
  cursor: pointer;
  user-select: none;
`;

export const NestingLine = styled.div`
  position: absolute;
  top: 0;
  bottom: 0;
  left: 3px;
  width: 1px;
  background: ${sidebarColor('icon')};
  opacity: 0.5;
`;
