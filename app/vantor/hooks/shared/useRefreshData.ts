import { useApolloClient } from '@apollo/client/react';
import { getMainDefinition } from '@apollo/client/utilities';

/**
 * Returns a function that replaces the cached responses, without emptying the screen: queries in
 * use are refetched, and the others are evicted.
 */
export function useRefreshData() {
  const client = useApolloClient();
  return async () => {
    const active = [...client.getObservableQueries('active')];
    const inUse = active
      .flatMap(({ query }) => getMainDefinition(query).selectionSet.selections)
      .map((selection) => ('name' in selection ? selection.name.value : ''));
    client.cache.modify({
      fields: (value, { fieldName, DELETE }) =>
        fieldName === '__typename' || inUse.includes(fieldName) ? value : DELETE,
    });
    await Promise.allSettled(active.map((query) => query.refetch()));
  };
}
