/*
 * A Material UI progress line in the theme's colours. With `error`, track and bar share one
 * neutral colour, so the line looks the same at any value.
 */
import LinearProgress, { type LinearProgressProps } from '@mui/material/LinearProgress';
import { styled } from 'lib/styling';

interface ProgressProps extends LinearProgressProps {
  error?: boolean;
}

/** A progress line. Name it with `aria-label` or `aria-labelledby`. */
export const Progress = ({ variant = 'determinate', ...rest }: ProgressProps) => (
  <Line variant={variant} {...rest} />
);

const Line = styled(LinearProgress, {
  // `error` only chooses colours, so it is kept from `LinearProgress`.
  shouldForwardProp: (name) => name !== 'error',
})<ProgressProps>`
  height: 0.5rem;
  border-radius: 6px;
  forced-color-adjust: none;
  background: ${({ error, theme }) => theme.color.neutral[error ? 600 : 200]};

  .MuiLinearProgress-bar {
    border-radius: 6px;
    background: ${({ error, theme }) => (error ? theme.color.neutral[600] : 'var(--accent)')};
  }
`;
