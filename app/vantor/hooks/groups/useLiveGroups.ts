import { GROUP_UPDATED } from 'app/vantor/gql/src/groups/subscription/groupUpdated';
import { useLiveEvents } from 'app/vantor/hooks/shared/useLiveEvents';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';
import { useAppSettings } from 'lib/ui';

interface LiveGroups {
  refetch: () => Promise<unknown>;
  loading: boolean;
  /** Precedes the error in the console if there can be no live updates. */
  failureLabel?: string;
}

/** Refetches a list of groups, or of what belongs to one, whenever a group has changed. */
export function useLiveGroups({ refetch, loading, failureLabel = 'No live groups: ' }: LiveGroups) {
  const { quibp_id: appId } = useAppSettings();
  useLiveEvents(GROUP_UPDATED, {
    variables: { appId },
    onEvent: useLiveRefetch(refetch, { isPaused: loading }),
    onError: (error) => console.log(failureLabel, error),
  });
}
