import { css } from '@emotion/react';
import { styled, type Theme } from 'lib/styling';

export const ToastVariant = { default: 'default', error: 'error' } as const;
export type ToastVariant = keyof typeof ToastVariant;

const colors = {
  // In the dark theme the text would be too faint on the same shade.
  default: ({ color }: Theme) => css`
    background: ${color.neutral[300]};
    background: light-dark(${color.neutral[300]}, ${color.neutral[200]});
    color: ${color.neutral[700]};
  `,
  error: ({ color }: Theme) => css`
    background: ${color.neutral[600]};
    color: ${color.white};
  `,
};

interface ToastBoxProps {
  variant?: ToastVariant;
  boxWidth?: string;
}

/** The container of every toast. */
export const ToastBox = styled.div<ToastBoxProps>`
  display: flex;
  align-items: center;
  justify-content: space-between;
  box-sizing: border-box;
  width: ${({ boxWidth = '37.5rem' }) => boxWidth};
  max-width: calc(100vw - 1rem);
  border: 2px solid ${({ theme }) => theme.color.neutral[100]};
  border-radius: 0.375rem;
  box-shadow: ${({ theme }) => theme.shadow.big};
  --accent: currentColor;
  ${({ theme, variant = 'default' }) => colors[variant](theme)}
`;
