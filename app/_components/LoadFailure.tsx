import { announced } from 'app/_helpers/announce';
import { type PhraseId, Translate } from 'app/_translate';
import { isAccessRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { useShownFailure } from 'app/vantor/hooks/shared/useShownFailure';
import { styled, T6 } from 'lib/styling';
import { Button } from 'lib/ui';
import { SpreadRow } from './SpreadRow';

interface RetryButtonProps {
  /** The query's error. While this button is on screen, no other message reports it. */
  error: unknown;
  /** May reject: a failed retry comes back as the query's `error`. */
  onRetry: () => unknown;
}

interface LoadFailureProps extends RetryButtonProps {
  labelId?: PhraseId;
}

/**
 * An error message with a retry button, for a list or page that failed to load. If the server
 * refused access, it says so and offers no retry.
 */
export function LoadFailure({ labelId = 'list_not_loaded', error, onRetry }: LoadFailureProps) {
  useShownFailure(error);
  const isRefused = isAccessRefused(error);
  return (
    <Row role="status">
      <T6 ref={announced}>
        <Translate id={isRefused ? 'access_refused' : labelId} />
      </T6>
      {!isRefused && <TryAgain onRetry={onRetry} />}
    </Row>
  );
}

/** The retry button alone, below an error message of the screen's own. */
export function RetryButton({ error, onRetry }: RetryButtonProps) {
  useShownFailure(error);
  return <TryAgain onRetry={onRetry} />;
}

const TryAgain = ({ onRetry }: Pick<RetryButtonProps, 'onRetry'>) => (
  <PaddedButton quaternary width="auto" onClick={() => void Promise.allSettled([onRetry()])}>
    <Translate id="try_again" />
  </PaddedButton>
);

const Row = styled(SpreadRow)`
  padding: 0.5rem 0.25rem;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const PaddedButton = styled(Button)`
  flex: none;
  padding: 0 0.75rem;
`;
