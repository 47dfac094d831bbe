import { useScrollContext } from 'app/_components/ScrollAdjustableTabHeader/ScrollContext';
import { useGroupUpdates } from 'app/vantor/hooks/groups/useGroupUpdates';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';

interface LiveGroups {
  refetch: () => Promise<unknown>;
  loading: boolean;
  hasLaterPages: boolean;
  /** Precedes the error in the console if there can be no live updates. */
  failureLabel: string;
}

/** Refetches a tab's list whenever a group is created, changed or deleted. */
export function useLiveGroups({ refetch, loading, hasLaterPages, failureLabel }: LiveGroups) {
  const { isScrollAtTop } = useScrollContext();
  const onUpdate = useLiveRefetch(refetch, {
    // It would drop the later pages, which the administrator may be reading.
    isPaused: loading || (hasLaterPages && !isScrollAtTop),
  });
  useGroupUpdates({ onUpdate, onError: (error) => console.log(failureLabel, error) });
}
