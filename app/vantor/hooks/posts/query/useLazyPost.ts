import { GET_POST } from 'app/vantor/gql/src/posts/query/getPost';
import { useLazyQuery } from 'app/vantor/polyfill/useLazyQuery';
import { useCallback, useState } from 'react';
import type { KnownPost } from '../KnownPost';
import { useCachedPost } from './useCachedPost';

/** Fetches a post on demand. While loading or after an error, `data` is the cached post. */
export function useLazyPost() {
  const [postId, setPostId] = useState<number | null>(null);
  const [run, { loading, error, data }] = useLazyQuery(GET_POST, { fetchPolicy: 'cache-first' });
  const getPost = useCallback(
    (variables: { postId: number }) => {
      setPostId(variables.postId);
      return run({ variables });
    },
    [run],
  );
  const post = loading || error ? undefined : data?.getPost;
  const cached = useCachedPost(post ? null : postId);
  const known: KnownPost | null | undefined = postId === null ? undefined : (post ?? cached);
  return { getPost, loading, error, data: known };
}
