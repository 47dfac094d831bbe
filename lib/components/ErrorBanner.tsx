import { keyframes } from '@emotion/react';
import styled from '@emotion/styled';
import { faExclamationCircle } from '@fortawesome/free-solid-svg-icons';
import { T6 } from 'lib/theme/textStyles';
import { neutral, white } from 'lib/theme/themed';
import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { Icon } from './Icon';

export const ErrorBannerType = { warning: 'warning', error: 'error' } as const;
export type ErrorBannerType = keyof typeof ErrorBannerType;

interface ErrorBannerProps extends ComponentProps<'div'> {
  /** Shown in place of the children. */
  error?: { type?: ErrorBannerType; message: ReactNode } | null;
  /** Milliseconds until the banner fades out; 0 for never. */
  fadeOutTimeout?: number;
}

/** An inline error message. */
export function ErrorBanner({ error, fadeOutTimeout = 0, children, ...rest }: ErrorBannerProps) {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    if (!fadeOutTimeout) return;
    const timer = setTimeout(() => setOver(true), fadeOutTimeout);
    return () => clearTimeout(timer);
  }, [fadeOutTimeout]);

  return (
    <Box role="alert" isOver={isOver} {...rest}>
      <Icon icon={faExclamationCircle} />
      <Text>{error ? error.message : children}</Text>
    </Box>
  );
}

const appear = keyframes`from { opacity: 0; }`;

const Box = styled.div<{ isOver: boolean }>`
  display: flex;
  align-items: flex-start;
  margin: auto;
  max-width: calc(100% - 1rem);
  max-height: max(2.5rem, 100% - 5rem);
  border-radius: 0.375rem;
  background: ${neutral(600)};
  color: ${white};
  animation: ${appear} 225ms ease-in-out;
  transition:
    opacity 195ms ease-in-out,
    visibility 195ms;
  ${({ isOver }) => isOver && 'opacity: 0; visibility: hidden;'}
`;

const Text = styled(T6)`
  flex: 1;
  min-width: 0;
  padding: 0.5rem 0.5rem 0.5rem 0;
  overflow: auto;
  overflow-wrap: normal;
`;
