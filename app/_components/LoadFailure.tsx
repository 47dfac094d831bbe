import { type PhraseId, Translate } from 'app/_translate';
import { styled, T6 } from 'lib/styling';
import { Button } from 'lib/ui';
import { SpreadRow } from './SpreadRow';

interface LoadFailureProps {
  labelId?: PhraseId;
  /** May reject: a failed retry comes back as the query's `error`. */
  onRetry: () => unknown;
}

/** An error message with a retry button, for a list or page that failed to load. */
export const LoadFailure = ({ labelId = 'list_not_loaded', onRetry }: LoadFailureProps) => (
  <Row role="status">
    <T6>
      <Translate id={labelId} />
    </T6>
    <RetryButton onRetry={onRetry} />
  </Row>
);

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
