import { SUBSCRIBE_TO_SEARCH } from 'app/vantor/gql/src/search/mutation/subscribeToSearch';
import { GET_SAVED_SEARCH } from 'app/vantor/gql/src/search/query/getSavedSearch';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Saves a search under a name and subscribes to it. */
export function useSubscribeToSearch() {
  const [subscribeToSearch, state] = useAction(
    SUBSCRIBE_TO_SEARCH,
    ({ searchValue, name }: { searchValue: string; name: string }) => ({
      variables: { input: { searchValue, name } },
      // The cached lookup may say that this search has no record.
      refetchQueries: [{ query: GET_SAVED_SEARCH, variables: { input: { searchValue } } }],
    }),
  );
  return { subscribeToSearch, ...state };
}
