import { useSavePostCommentDraft } from 'app/vantor/hooks/posts/mutations/commentMutations';
import { useStoredCommentDraft } from 'app/vantor/hooks/posts/query/postComments/GlobalCommentsDataContext';
import { useEffect } from 'react';
import { useCommentsNavigation } from '../../CommentsNavigationContext';

/** Turns a stored reply draft into a top-level one when the post's comments button is clicked. */
export function useMoveDraftToTopLevel() {
  const { isForPost } = useCommentsNavigation();
  const commentId = useStoredCommentDraft().commentDrafts?.id;
  const { savePostCommentDraft } = useSavePostCommentDraft();
  useEffect(() => {
    if (isForPost && commentId) void savePostCommentDraft({ commentId, parentId: 0 });
  }, [isForPost, commentId, savePostCommentDraft]);
}
