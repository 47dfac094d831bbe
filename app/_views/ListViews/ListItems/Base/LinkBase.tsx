/*
 * Renders a left-aligned row button in which selection drops the quaternary look and sets
 * aria-current. The icon colour follows the same switch: primary made readable on white normally,
 * the primary text colour when selected.
 */
import { styled, T6 } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';
import { Button } from 'lib/ui';
import type { ReactNode } from 'react';

interface LinkBaseProps {
  label: ReactNode;
  leftIconComponent: ReactNode;
  onClick: () => void;
  selected?: boolean;
}

/** A row that is one wide button with an icon and a label. */
export const LinkBase = ({ label, selected = false, ...button }: LinkBaseProps) => (
  <Row padded quaternary={!selected} aria-current={selected || undefined} {...button}>
    <T6>{label}</T6>
  </Row>
);

const Row = styled(Button)`
  justify-content: flex-start;
  padding-left: 0;
  svg {
    color: ${({ theme: { color }, quaternary }) =>
      quaternary ? readableOn(color.white, color.primary) : color.primaryText};
  }
`;
