import { styled } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import type { ComponentProps, ReactNode } from 'react';
import { RetryButton } from './LoadFailure';

interface FailureBannerProps extends ComponentProps<typeof RetryButton> {
  className?: string;
  /** The message. */
  children: ReactNode;
}

/** A prominent `LoadFailure`, for a screen or form that is useless without its data. */
export const FailureBanner = ({ className, children, ...retry }: FailureBannerProps) => (
  <Column className={className}>
    <ErrorBanner>{children}</ErrorBanner>
    <RetryButton {...retry} />
  </Column>
);

const Column = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 0.75rem;
  padding: 1rem 0;
`;
