import type { TypedDocumentNode } from '@apollo/client';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import type { postDetailsFieldsFragment } from 'app/vantor/gql/generated/operations';
import { useMutationWithOptimisticResponse } from 'app/vantor/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';
import { useReadPost } from '../query/useReadPost';
import { postQueue } from './postQueue';

/** An optimistic toggle on a post, rolled back on failure. */
export function usePostToggle<Data>(
  mutation: TypedDocumentNode<Data, { postId: number }>,
  postId: number,
  expected: (post: postDetailsFieldsFragment) => NoInfer<Data>,
) {
  const readPost = useReadPost();
  const latest = useLatest(expected);
  const [send, { loading, error }] = useMutationWithOptimisticResponse(mutation, {
    variables: { postId },
    context: postQueue(postId),
  });
  const toggle = useCallback(() => {
    const post = readPost(postId);
    return send(post ? { optimisticResponse: latest.current(post) } : undefined);
  }, [readPost, postId, send, latest]);
  return [toggle, { loading, error }] as const;
}
