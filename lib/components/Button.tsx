import styled from '@emotion/styled';
import type { MouseEventHandler, ReactNode, Ref } from 'react';
import type { IconDefinition } from './Glyph';
import { Icon } from './Icon';

export interface ButtonProps {
  ref?: Ref<HTMLButtonElement>;
  text?: ReactNode;
  children?: ReactNode;
  /** Without it, a button inside a form submits that form. */
  onClick?: MouseEventHandler<HTMLButtonElement>;
  disabled?: boolean;
  loading?: boolean;
  rightIcon?: IconDefinition;
}

export function Button({ ref, text, children, onClick, disabled, rightIcon }: ButtonProps) {
  return (
    <Look ref={ref} type={onClick ? 'button' : 'submit'} onClick={onClick} disabled={disabled}>
      {children ?? text}
      {rightIcon && <Icon icon={rightIcon} />}
    </Look>
  );
}

const Look = styled.button`
  display: flex;
  align-items: center;
  justify-content: space-between;
  width: 100%;
  height: 2.5rem;
  border: 0;
  border-radius: 6px;
  background: ${({ theme }) => theme.color.primary};
  color: ${({ theme }) => theme.color.primaryText};
  font: bold 0.875rem / 1rem ${({ theme }) => theme.font.family};
  cursor: pointer;
`;
