import {
  StyledContainer,
  StyledInnerContainer,
  StyledLabel,
} from 'app/_components/MenuRedesign/Shared/rows';
import type { ComponentProps } from 'react';
import type { MenuNode } from '../model/walkMenu';
import { ButtonNode } from './ButtonNode';
import { CategoryNode } from './CategoryNode';
import { LinkNode } from './LinkNode';

export interface NodeProps {
  data: MenuNode;
  isOpen: boolean;
  /** The link leads to the shown address. */
  isSelected: boolean;
  /** The tab key leads to this row, and from it to its buttons. */
  isActive: boolean;
  /** For the element that names the row. */
  labelId: string;
  /** What makes the row's element a part of the tree. */
  item: ComponentProps<'div'> & { 'data-key': string };
}

const bodies: Record<string, typeof LinkNode> = {
  Link: LinkNode,
  Category: CategoryNode,
  ClearButton: ButtonNode,
};

/** The body of a row, by the kind of its entry. */
export function TreeNode(props: NodeProps) {
  const Body = bodies[props.data.typeName] ?? PlainNode;
  return <Body {...props} />;
}

const PlainNode = ({ data, labelId, item }: NodeProps) => (
  <StyledContainer {...item}>
    <StyledInnerContainer>
      <StyledLabel id={labelId}>{data.name}</StyledLabel>
    </StyledInnerContainer>
  </StyledContainer>
);
