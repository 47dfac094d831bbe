import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';

/**
 * Evicts a list's pages when its variables change or it unmounts. "network-only" renews only the
 * first page; the pager would append the later ones from the cache, with their old figures.
 */
export function useForgetPages(root: string, variables: object) {
  const { cache } = useApolloClient();
  const key = JSON.stringify(variables);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the cleanup must run for each `key`
  useEffect(
    () => () => void cache.evict({ id: 'ROOT_QUERY', fieldName: root, broadcast: false }),
    [cache, root, key],
  );
}
