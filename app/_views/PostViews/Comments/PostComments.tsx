import { LoadFailure } from 'app/_components/LoadFailure';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { Translate, useTranslate } from 'app/_translate';
import { useForm } from 'app/vantor/hooks/forms/query/useForm';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { usePostComments } from 'app/vantor/hooks/posts/query/postComments/GlobalCommentsDataContext';
import { usePostCommentPublishedSubscription } from 'app/vantor/hooks/posts/subscriptions/usePostCommentPublishedSubscription';
import { Spinner } from 'lib/components/Loaders';
import { styled, T6 } from 'lib/styling';
import { memo, useEffect } from 'react';
import { AddNewComment } from './AddNewComment';
import { CommentedPostProvider } from './CommentedPostContext';
import { ExistingComments } from './ExistingComments';
import { hasContent } from './editing/commentState';
import { useEditingState } from './editing/GlobalCommentContext';
import { useMoveDraftToTopLevel } from './editing/useMoveDraftToTopLevel';

interface PostCommentsProps {
  post: KnownPost;
  /** The comments are fetched again whenever this turns true. */
  refetch: boolean;
}

/** The section under a post: its thread, then the box for a new comment. */
export const PostComments = memo(function PostComments({
  post,
  refetch: isStale,
}: PostCommentsProps) {
  const { mode, isUnpublished } = usePostContextState();
  const { loading, error, refetch, hasDraft } = usePostComments();
  const isClosed = post.prohibitComments || post.archived;
  // Whoever is writing when the post is closed to comments can still read and copy the words.
  const hasBox = useEditingState(
    ({ activeCommentId, newComment }) =>
      activeCommentId === null && !hasDraft && (!isClosed || hasContent(newComment.state)),
  );
  const label = useTranslate({ id: 'comments' });
  // Subscribed here, so that comments also arrive while the post is being edited.
  usePostCommentPublishedSubscription({ postId: post.id });
  useEffect(() => {
    if (isStale) void refetch();
  }, [isStale, refetch]);
  useMoveDraftToTopLevel();
  // Wait for the form, or the thread would jump down when the post's fields render.
  const { data: form, error: formError } = useForm({ formId: post.form?.id });

  if (mode !== PostMode.view || isUnpublished || !(form || formError)) return null;
  if (loading) return <LoadingComments />;
  return (
    <Section aria-label={label}>
      <CommentedPostProvider post={post}>
        <ExistingComments />
        {Boolean(error) && (
          <LoadFailure error={error} labelId="comments_not_loaded" onRetry={refetch} />
        )}
        {hasBox && <AddNewComment />}
      </CommentedPostProvider>
      {post.prohibitComments && !post.archived && !hasBox && (
        <TurnedOff>
          <Translate id="comments_turned_off" />
        </TurnedOff>
      )}
    </Section>
  );
});

export const LoadingComments = () => (
  <Spinner isRelative size={32} text={<Translate id="loading_comments" />} />
);

const Section = styled.section`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  margin-top: 0.5rem;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const TurnedOff = styled(T6.withComponent('p'))`
  margin: 0.5rem 0;
  text-align: center;
`;
