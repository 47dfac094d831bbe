import { useQuery } from '@apollo/client/react';
import type { GetBlacklistQuery } from 'app/vantor/gql/generated/operations';
import { GET_BLACKLIST } from 'app/vantor/gql/src/blacklist/query/getBlacklist';

export type BlacklistEntry = GetBlacklistQuery['getBlacklist'][number];

const none: BlacklistEntry[] = [];

/** The blocked senders, including removed ones. Fetched anew on mount. */
export function useBlacklist() {
  const { loading, error, data, refetch } = useQuery(GET_BLACKLIST, {
    fetchPolicy: 'network-only',
  });
  return { loading, error, data: data?.getBlacklist ?? none, refetch };
}
