import { css } from '@emotion/react';
import styled from '@emotion/styled';
import { faQuestion } from '@fortawesome/free-solid-svg-icons';
import type { StyledIcon } from 'lib/icons/iconStyle';
import type { MouseEventHandler, ReactNode } from 'react';
import { Glyph } from './Glyph';

interface IconProps {
  icon?: StyledIcon | null;
  /** Rendered instead of `icon`. */
  iconComponent?: ReactNode;
  color?: string;
  spin?: boolean;
  /** Width and height in rem. */
  size?: number;
  className?: string;
  onClick?: MouseEventHandler<HTMLElement>;
  /** With `onClick`, renders a labelled button. Omit it when the icon is inside another control. */
  title?: string;
}

/** A square box that centres one icon. */
export function Icon(props: IconProps) {
  const { icon, iconComponent, color, spin, size = 2.5, className, onClick, title } = props;
  const content = iconComponent ?? <Glyph icon={icon ?? faQuestion} color={color} spin={spin} />;
  if (onClick && title) {
    return (
      <ControlBox type="button" size={size} {...{ className, onClick, title }}>
        {content}
      </ControlBox>
    );
  }
  return (
    <Box size={size} {...{ className, onClick, title }}>
      {content}
    </Box>
  );
}

const square = ({ size }: { size: number }) => css`
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  width: ${size}rem;
  min-width: ${size}rem;
  height: ${size}rem;
  font-size: 1.25rem;
  /* High contrast replaces the colours of text, but not those of shapes. */
  @media (forced-colors: active) {
    > svg > path {
      fill: currentColor;
    }
  }
`;

const withoutSize = { shouldForwardProp: (name: string) => name !== 'size' };

const Box = styled('div', withoutSize)<{ size: number }>(square);

const ControlBox = styled('button', withoutSize)<{ size: number }>`
  ${square}
  padding: 0;
  border: 0;
  background: none;
  color: inherit;
  cursor: pointer;
`;
