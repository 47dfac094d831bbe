import styled from '@emotion/styled';
import { faQuestion } from '@fortawesome/free-solid-svg-icons';
import type { MouseEvent, ReactNode } from 'react';
import { Glyph, type IconDefinition } from './Glyph';

export interface IconProps {
  icon?: IconDefinition | null;
  /** Drawn in place of the glyph. */
  iconComponent?: ReactNode;
  color?: string;
  spin?: boolean;
  /** Edge of the box in rem. */
  size?: number;
  className?: string;
  onClick?: (event: MouseEvent) => void;
}

/** A square box that centres one icon. */
export function Icon({
  icon,
  iconComponent,
  color,
  spin,
  size = 2.5,
  className,
  onClick,
}: IconProps) {
  return (
    <Box size={size} className={className} onClick={onClick}>
      {iconComponent ?? <Glyph icon={icon ?? faQuestion} color={color} spin={spin} />}
    </Box>
  );
}

const Box = styled('div', { shouldForwardProp: (name) => name !== 'size' })<{ size: number }>`
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  width: ${({ size }) => size}rem;
  min-width: ${({ size }) => size}rem;
  height: ${({ size }) => size}rem;
  font-size: 1.25rem;
`;
