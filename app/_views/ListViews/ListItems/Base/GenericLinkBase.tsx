/*
 * Puts any content into a left-aligned button with the quiet quaternary look and hands its click
 * to the caller; icons inside take the brand's text colour.
 */
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { Button } from 'lib/ui';
import type { ReactNode } from 'react';

interface GenericLinkBaseProps {
  children: ReactNode;
  onClick: () => void;
}

/** A row that is one wide button around any content. */
export const GenericLinkBase = ({ children, onClick }: GenericLinkBaseProps) => (
  <Row quaternary padded onClick={onClick}>
    {children}
  </Row>
);

const Row = styled(Button)`
  justify-content: flex-start;
  svg {
    color: ${brandTextColor('primary')};
  }
`;
