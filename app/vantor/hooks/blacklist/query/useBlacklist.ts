import type { GetBlacklistQuery } from 'app/vantor/gql/generated/operations';
import { GET_BLACKLIST } from 'app/vantor/gql/src/blacklist/query/getBlacklist';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

export type BlacklistEntry = GetBlacklistQuery['getBlacklist'][number];

const none: BlacklistEntry[] = [];

/** The blocked senders, including removed ones. */
export function useBlacklist() {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_BLACKLIST);
  return { loading, error, data: data?.getBlacklist ?? none, refetch };
}
