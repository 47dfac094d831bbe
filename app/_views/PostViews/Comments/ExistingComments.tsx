import { usePostComments } from 'app/vantor/hooks/posts/query/postComments/GlobalCommentsDataContext';
import { Comment } from './Comment';
import { CommentList } from './commentLayout';
import { LoadPreviousComments } from './loadButtons';

/** The top-level comments, oldest first. */
export function ExistingComments() {
  const { hasMore, comments } = usePostComments().data;
  return (
    <>
      {hasMore && <LoadPreviousComments parentCommentId={0} />}
      {comments.length > 0 && (
        <CommentList>
          {comments.map((comment) => (
            // Keyed by id alone: a remount would lose the caret and the uploads of an open editor.
            <Comment key={comment.id} comment={comment} />
          ))}
        </CommentList>
      )}
    </>
  );
}
