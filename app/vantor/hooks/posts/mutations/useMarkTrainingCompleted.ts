import { useApolloClient } from '@apollo/client/react';
import { POST_DETAILS_FIELDS } from 'app/vantor/gql/src/posts/fragments/postDetailsFields';
import { useCallback } from 'react';

/** Sets `requirementsMet` in the cache when the video ends, without waiting for the server. */
export function useMarkTrainingCompleted() {
  const { cache } = useApolloClient();
  const markCompleted = useCallback(
    ({ postId }: { postId: number }) => {
      const post = {
        id: `Post:${postId}`,
        fragment: POST_DETAILS_FIELDS,
        fragmentName: 'postDetailsFields',
      };
      cache.updateFragment(post, (known) => known && { ...known, requirementsMet: true });
    },
    [cache],
  );
  return { markCompleted };
}
