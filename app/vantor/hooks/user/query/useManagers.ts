import type { GetManagersQuery } from 'app/vantor/gql/generated/operations';
import { GET_MANAGERS } from 'app/vantor/gql/src/users/query/getManagers';
import { useQuery } from 'app/vantor/polyfill/useQuery';

const none: GetManagersQuery['getManagers'] = [];

/** The accounts that the signed-in member may switch to; empty until loaded. */
export function useManagers() {
  const { loading, error, data } = useQuery(GET_MANAGERS);
  return { loading, error, data: data?.getManagers ?? none };
}
