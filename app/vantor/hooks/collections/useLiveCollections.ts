import { EVERYBODY, useMenuUpdates } from 'app/vantor/hooks/menu/subscriptions/useMenuUpdates';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';

interface LiveCollections {
  refetch: () => Promise<unknown>;
  loading: boolean;
}

/** Refetches whenever a collection has changed, since that updates everybody's menu. */
export function useLiveCollections({ refetch, loading }: LiveCollections) {
  const onUpdate = useLiveRefetch(refetch, { isPaused: loading });
  useMenuUpdates({ userId: EVERYBODY, onUpdate });
}
