import { type PhraseId, Translate } from 'app/_translate';
import { isAccessRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { styled, T6 } from 'lib/styling';
import { Button } from 'lib/ui';
import { SpreadRow } from './SpreadRow';

interface LoadFailureProps {
  labelId?: PhraseId;
  /** If the server refused access, this says so and offers no retry. */
  error?: unknown;
  /** May reject: a failed retry comes back as the query's `error`. */
  onRetry: () => unknown;
}

/** An error message with a retry button, for a list or page that failed to load. */
export function LoadFailure({ labelId = 'list_not_loaded', error, onRetry }: LoadFailureProps) {
  const isRefused = isAccessRefused(error);
  return (
    <Row role="status">
      <T6>
        <Translate id={isRefused ? 'access_refused' : labelId} />
      </T6>
      {!isRefused && <RetryButton onRetry={onRetry} />}
    </Row>
  );
}

export const RetryButton = ({ onRetry }: Pick<LoadFailureProps, 'onRetry'>) => (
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
