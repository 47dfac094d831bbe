import { RECURRING_EVENTS_DONE_PROCESSING } from 'app/vantor/gql/src/posts/subscription/recurringEventsDoneProcessing';
import { useSignalSubscription } from 'app/vantor/hooks/shared/useSignalSubscription';
import { useAppSettings } from 'lib/ui';

/** A signal that changes when the server has made a series of events, in one folder or anywhere. */
export function useRecurringEventsDoneProcessing({ folderId }: { folderId?: number | null }) {
  const { quibp_id: appId } = useAppSettings();
  const { signal } = useSignalSubscription(RECURRING_EVENTS_DONE_PROCESSING, {
    variables: { appId, folderId },
    counts: (event) => event.recurringEventsDoneProcessing,
  });
  return { doneProcessing: signal };
}
