import {
  StyledContainer,
  StyledInnerContainer,
  StyledLabel,
} from 'app/_components/MenuRedesign/Shared/rows';
import type { HTMLAttributes, RefCallback } from 'react';
import type { MenuNode } from '../model/walkMenu';
import { ButtonNode } from './ButtonNode';
import { CategoryNode } from './CategoryNode';
import { LinkNode } from './LinkNode';

export interface NodeProps {
  data: MenuNode;
  isOpen: boolean;
  /** The link points to the current location. */
  isSelected: boolean;
  /** This row and its buttons are in the tab order. */
  isActive: boolean;
  /** DOM id for the row's label. */
  labelId: string;
  /** Tree item props (role, ARIA attributes, ref) to spread on the row's element. */
  item: HTMLAttributes<HTMLElement> & { ref: RefCallback<HTMLElement> | null; 'data-key': string };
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
