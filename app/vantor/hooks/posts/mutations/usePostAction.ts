import type { TypedDocumentNode } from '@apollo/client';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { postQueue } from './postQueue';

/** A change to a post that shows once the server has responded. */
export const usePostAction = <Data>(
  mutation: TypedDocumentNode<Data, { postId: number }>,
  postId: number,
) => useAction(mutation, () => ({ variables: { postId }, context: postQueue(postId) }));
