import { useSignal } from 'app/vantor/hooks/shared/useSignal';
import { useEffect } from 'react';

interface LatestEvent<Key extends string> {
  /** The subscription's latest result. */
  data: Partial<Record<Key, { id?: number | null; userId?: number | null } | null>> | undefined;
  /** The subscription's field. */
  key: Key;
}

/** `shouldRefetch` increases with each event that has a post id or a user id. */
export function useUpdateRefetchState<Key extends string>({ data, key }: LatestEvent<Key>) {
  const [shouldRefetch, raise] = useSignal();
  useEffect(() => {
    const event = data?.[key];
    if (event?.id || event?.userId) raise();
  }, [data, key, raise]);
  return { shouldRefetch };
}
