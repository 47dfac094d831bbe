import { useSubscription } from '@apollo/client/react';
import { RECURRING_EVENTS_DONE_PROCESSING } from 'app/vantor/gql/src/posts/subscription/recurringEventsDoneProcessing';
import { useAppSettings } from 'lib/ui';

/** Whether the server has finished making a series of events, in one folder or anywhere. */
export function useRecurringEventsDoneProcessing({ folderId }: { folderId?: number | null }) {
  const { quibp_id: appId } = useAppSettings();
  const { data } = useSubscription(RECURRING_EVENTS_DONE_PROCESSING, {
    variables: { appId, folderId },
  });
  return { doneProcessing: data?.recurringEventsDoneProcessing ?? false };
}
