import { useSignal } from 'app/vantor/hooks/shared/useSignal';
import { useEffect } from 'react';

interface LatestEvent<Key extends string> {
  /** What a subscription has delivered last. */
  data: Partial<Record<Key, { id?: number | null; userId?: number | null } | null>> | undefined;
  /** The subscription's field. */
  key: Key;
}

/** Raised for a moment by each event that names a post or a member. */
export function useUpdateRefetchState<Key extends string>({ data, key }: LatestEvent<Key>) {
  const [shouldRefetch, raise] = useSignal();
  useEffect(() => {
    const event = data?.[key];
    if (event?.id || event?.userId) raise();
  }, [data, key, raise]);
  return { shouldRefetch };
}
