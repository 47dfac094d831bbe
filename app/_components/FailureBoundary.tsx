import { useRefreshData } from 'app/vantor/hooks/shared/useRefreshData';
import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';
import { HiddenHeading } from './HiddenHeading';
import { LoadFailure } from './LoadFailure';

interface FailureBoundaryProps {
  /** A failure is cleared when this changes. Unlike a `key`, it doesn't remount healthy children. */
  resetKey?: unknown;
  /** For a whole screen: the page's heading while it has failed, for screen readers only. */
  heading?: string;
  children: ReactNode;
}

/** Confines a crash to one part of the screen, which says so and offers to try again. */
export const FailureBoundary = ({ resetKey, heading, children }: FailureBoundaryProps) => (
  <ErrorBoundary
    resetKey={resetKey}
    heading={heading && <HiddenHeading>{heading}</HiddenHeading>}
    fallback={(reset, error) => <PartFailure error={error} reset={reset} />}
  >
    {children}
  </ErrorBoundary>
);

/** The fallback of `FailureBoundary`, for a boundary that renders something around it. */
export function PartFailure({ error, reset }: { error: unknown; reset: () => void }) {
  // A crash usually comes from a cached response, so rendering it again would not help.
  const refreshData = useRefreshData();
  return (
    <Box>
      <LoadFailure
        labelId="part_not_shown"
        error={error}
        onRetry={() => refreshData().then(reset)}
      />
    </Box>
  );
}

/** Brings its own background, to be readable in the header and the sidebar too. */
const Box = styled.div`
  display: flow-root;
  max-height: 100%;
  padding: 0 0.5rem;
  overflow: hidden;
  background: ${({ theme }) => theme.color.neutral[50]};
`;
