import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import type { ReactNode } from 'react';

interface GenericLinkBaseProps {
  children: ReactNode;
  onClick?: () => void;
  selected?: boolean;
  padded?: boolean;
}

const ignore = () => {};

/** A row that is one wide button around any content. */
export const GenericLinkBase = ({
  children,
  onClick = ignore,
  selected = false,
  padded = false,
}: GenericLinkBaseProps) => (
  <Row quaternary={!selected} padded={padded} onClick={onClick}>
    {children}
  </Row>
);

const Row = styled(Button)`
  justify-content: flex-start;
  svg {
    color: ${({ theme, quaternary }) => (quaternary ? theme.color.primary : theme.color.white)};
  }
`;
