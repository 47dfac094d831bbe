import type { StyledIcon } from 'lib/icons/iconStyle';
import { styled, T6 } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';
import { Button } from 'lib/ui';
import type { ReactNode } from 'react';

interface LinkBaseProps {
  label?: ReactNode;
  onClick?: () => void;
  selected?: boolean;
  leftIcon?: StyledIcon;
  rightIcon?: StyledIcon;
  /** If either component is given, both `leftIcon` and `rightIcon` are ignored. */
  leftIconComponent?: ReactNode;
  rightIconComponent?: ReactNode;
  /** Adds space below the row; only applies with icon components. */
  padded?: boolean;
}

const ignore = () => {};

/** A row that is one wide button with a label. */
export function LinkBase({
  label = '',
  onClick = ignore,
  selected = false,
  leftIcon,
  rightIcon,
  leftIconComponent,
  rightIconComponent,
  padded = false,
}: LinkBaseProps) {
  const icons =
    leftIconComponent || rightIconComponent
      ? { leftIconComponent, rightIconComponent, padded }
      : { leftIcon, rightIcon };
  return (
    <Row quaternary={!selected} aria-current={selected || undefined} onClick={onClick} {...icons}>
      <T6>{label}</T6>
    </Row>
  );
}

const Row = styled(Button)`
  justify-content: flex-start;
  padding-left: 0;
  svg {
    color: ${({ theme: { color }, quaternary }) =>
      quaternary ? readableOn(color.white, color.primary) : color.primaryText};
  }
`;
