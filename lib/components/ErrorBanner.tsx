import styled from '@emotion/styled';
import { faExclamationCircle } from '@fortawesome/free-solid-svg-icons';
import type { ReactNode } from 'react';
import { neutral } from './defaults';
import { Icon } from './Icon';

export const ErrorBannerType = { warning: 'warning', error: 'error' } as const;
export type ErrorBannerType = keyof typeof ErrorBannerType;

interface ErrorBannerProps {
  error?: { type?: ErrorBannerType; message: ReactNode };
  children?: ReactNode;
  className?: string;
}

export function ErrorBanner({ error, children, className }: ErrorBannerProps) {
  return (
    <Box role="alert" className={className}>
      <Icon icon={faExclamationCircle} />
      <Text>{error ? error.message : children}</Text>
    </Box>
  );
}

const Box = styled.div`
  display: flex;
  margin: auto;
  max-width: calc(100% - 1rem);
  border-radius: 0.375rem;
  background: ${neutral(600)};
  color: #ffffff;
`;

const Text = styled.div`
  padding: 0.5rem 0.5rem 0.5rem 0;
  overflow-x: auto;
  font-weight: 600;
  font-size: 0.875rem;
  line-height: 1.25rem;
`;
