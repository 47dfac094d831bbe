import { setting } from 'app/vantor/client/queueLink';
import { UNSUBSCRIBE_FROM_SEARCH } from 'app/vantor/gql/src/search/mutation/unsubscribeFromSearch';
import { useMutationWithOptimisticResponse } from 'app/vantor/polyfill/useMutationWithOptimisticResponse';

/** Ends the subscription to a saved search. The cached record stays, under the given name. */
export function useUnsubscribeFromSearch() {
  const [send, { loading, error }] = useMutationWithOptimisticResponse(UNSUBSCRIBE_FROM_SEARCH);
  const unsubscribeFromSearch = ({ id, name }: { id: number; name: string }) =>
    send({
      variables: { input: { id } },
      context: setting('savedSearches'),
      update: (cache) => {
        cache.modify({
          id: cache.identify({ __typename: 'SavedSearch', id }),
          fields: { name: () => name, subscribed: () => false },
        });
      },
    });
  return { unsubscribeFromSearch, loading, error };
}
