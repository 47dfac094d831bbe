import { useGroupUpdates } from 'app/vantor/hooks/groups/useGroupUpdates';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';

interface LiveGroups {
  refetch: () => Promise<unknown>;
  loading: boolean;
  /** Precedes the error in the console if there can be no live updates. */
  failureLabel: string;
}

/** Refetches a tab's list whenever a group is created, changed or deleted. */
export function useLiveGroups({ refetch, loading, failureLabel }: LiveGroups) {
  const onUpdate = useLiveRefetch(refetch, { isPaused: loading });
  useGroupUpdates({ onUpdate, onError: (error) => console.log(failureLabel, error) });
}
