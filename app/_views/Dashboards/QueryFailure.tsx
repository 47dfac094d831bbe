import { LoadFailure } from 'app/_components/LoadFailure';
import { useErrorToast } from 'app/_components/ToastNotifications/useErrorToast';
import type { PhraseId } from 'app/_translate';
import { isAccessRefused } from 'app/vantor/hooks/shared/isServerRejection';

interface QueryFailureProps {
  error?: { message: string };
  refetch: () => Promise<unknown>;
  labelId?: PhraseId;
}

/**
 * Reports a failed query: its message as a toast, and a retry button where the data would be. If
 * access was refused, only a text there says so.
 * List the query among the exceptions of `MissingDataNotice`.
 */
export function QueryFailure({ error, refetch, labelId }: QueryFailureProps) {
  useErrorToast(isAccessRefused(error) ? undefined : error);
  return error && <LoadFailure labelId={labelId} error={error} onRetry={refetch} />;
}
