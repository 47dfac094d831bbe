import { DELETE_POST } from 'app/vantor/gql/src/posts/mutation/deletePost';
import { useAction } from 'app/vantor/hooks/shared/useAction';

interface Deletion {
  postId: number;
  /** Deletes every occurrence of a recurring event. */
  isRecurringTemplateSaveType?: boolean;
}

/** Deletes a post or a draft. */
export function useDeletePost() {
  const [deletePost, state] = useAction(
    DELETE_POST,
    ({ postId, isRecurringTemplateSaveType = false }: Deletion) => ({
      variables: { postId, isRecurringTemplateSaveType },
      context: { isRepeatable: true },
    }),
  );
  return { deletePost, ...state };
}
