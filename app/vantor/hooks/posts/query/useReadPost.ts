import { useApolloClient } from '@apollo/client/react';
import { POST_DETAILS_FIELDS } from 'app/vantor/gql/src/posts/fragments/postDetailsFields';
import { useCallback } from 'react';

/**
 * Returns a function that reads a post from the cache, without a request: as it is shown, with the
 * changes that the server has yet to confirm.
 */
export function useReadPost() {
  const { cache } = useApolloClient();
  return useCallback(
    (postId: number) =>
      cache.readFragment({
        id: `Post:${postId}`,
        fragment: POST_DETAILS_FIELDS,
        fragmentName: 'postDetailsFields',
        optimistic: true,
      }),
    [cache],
  );
}
