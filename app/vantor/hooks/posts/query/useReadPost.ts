import { useApolloClient } from '@apollo/client/react';
import { POST_DETAILS_FIELDS } from 'app/vantor/gql/src/posts/fragments/postDetailsFields';
import { useCallback } from 'react';

/** Looks up what the client has heard of a post last, without asking the server. */
export function useReadPost() {
  const { cache } = useApolloClient();
  return useCallback(
    (postId: number) =>
      cache.readFragment({
        id: `Post:${postId}`,
        fragment: POST_DETAILS_FIELDS,
        fragmentName: 'postDetailsFields',
      }),
    [cache],
  );
}
