import { UNSUBSCRIBE_FROM_SEARCH } from 'app/vantor/gql/src/search/mutation/unsubscribeFromSearch';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Ends the subscription to a saved search. The cached record stays, under the given name. */
export function useUnsubscribeFromSearch() {
  const [unsubscribeFromSearch, state] = useAction(
    UNSUBSCRIBE_FROM_SEARCH,
    ({ id, name }: { id: number; name: string }) => ({
      variables: { input: { id } },
      update: (cache) => {
        cache.modify({
          id: cache.identify({ __typename: 'SavedSearch', id }),
          fields: { name: () => name, subscribed: () => false },
        });
      },
    }),
  );
  return { unsubscribeFromSearch, ...state };
}
