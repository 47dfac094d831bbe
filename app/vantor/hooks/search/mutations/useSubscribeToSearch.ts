import { setting } from 'app/vantor/client/queueLink';
import { SUBSCRIBE_TO_SEARCH } from 'app/vantor/gql/src/search/mutation/subscribeToSearch';
import { GET_SAVED_SEARCH } from 'app/vantor/gql/src/search/query/getSavedSearch';
import { useMutationWithOptimisticResponse } from 'app/vantor/polyfill/useMutationWithOptimisticResponse';

/** Saves a search under a name and subscribes to it. */
export function useSubscribeToSearch() {
  const [send, { loading, error }] = useMutationWithOptimisticResponse(SUBSCRIBE_TO_SEARCH);
  const subscribeToSearch = ({ searchValue, name }: { searchValue: string; name: string }) =>
    send({
      variables: { input: { searchValue, name } },
      context: setting('savedSearches'),
      // The cached lookup may say that this search has no record.
      refetchQueries: [{ query: GET_SAVED_SEARCH, variables: { input: { searchValue } } }],
    });
  return { subscribeToSearch, loading, error };
}
