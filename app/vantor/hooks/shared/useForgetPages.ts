import { useApolloClient } from '@apollo/client/react';
import { canonicalStringify } from '@apollo/client/utilities';
import { useEffect } from 'react';
import { argumentsIn } from './forgetOtherFilters';

/**
 * Evicts a list's later pages whenever it opens. "network-only" renews only the first page; the
 * pager would append the later ones from the cache, with their old figures. Lists with another
 * input keep theirs, since they may be on screen.
 */
export function useForgetPages(root: string, { input }: { input: object }, skip = false) {
  const { cache } = useApolloClient();
  const opened = canonicalStringify(input);
  useEffect(() => {
    if (skip) return;
    cache.modify({
      fields: {
        [root]: (page, { storeFieldName, DELETE }) => {
          const { cursor, ...list } = argumentsIn(storeFieldName).input;
          return cursor && canonicalStringify(list) === opened ? DELETE : page;
        },
      },
    });
  }, [cache, root, opened, skip]);
}
