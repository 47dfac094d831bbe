import { useGroupUpdates } from 'app/vantor/hooks/groups/useGroupUpdates';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';

interface LiveGroups {
  refetch: () => Promise<unknown>;
  loading: boolean;
  /** Precedes the error in the console if there can be no live updates. */
  failureLabel?: string;
}

/** Refetches a list of groups, or of what belongs to one, whenever a group has changed. */
export function useLiveGroups({ refetch, loading, failureLabel = 'No live groups: ' }: LiveGroups) {
  const onUpdate = useLiveRefetch(refetch, { isPaused: loading });
  useGroupUpdates({ onUpdate, onError: (error) => console.log(failureLabel, error) });
}
