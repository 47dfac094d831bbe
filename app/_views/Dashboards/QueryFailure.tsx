import { LoadFailure } from 'app/_components/LoadFailure';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import type { PhraseId } from 'app/_translate';
import { useEffect } from 'react';

interface QueryFailureProps {
  error?: { message: string };
  refetch: () => Promise<unknown>;
  labelId?: PhraseId;
}

/**
 * Reports a failed query: its message as a toast, and a retry button where the data would be.
 * List the query among the exceptions of `MissingDataNotice`.
 */
export function QueryFailure({ error, refetch, labelId }: QueryFailureProps) {
  const { enqueueError } = useErrorSnackbar();
  useEffect(() => {
    if (error) enqueueError(error.message);
  }, [error, enqueueError]);
  return error && <LoadFailure labelId={labelId} error={error} onRetry={refetch} />;
}
