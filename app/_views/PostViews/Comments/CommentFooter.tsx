import { faComment, faComments } from '@fortawesome/free-solid-svg-icons';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useLikeComment, useUnlikeComment } from 'app/vantor/hooks/posts/mutations/commentLikes';
import { useSavePostCommentDraft } from 'app/vantor/hooks/posts/mutations/commentMutations';
import {
  useCommentLikes,
  useCommentViewsAndUnreads,
  useCommentViewsCount,
} from 'app/vantor/hooks/posts/query/commentStatistics';
import { useStoredCommentDraft } from 'app/vantor/hooks/posts/query/postComments/GlobalCommentsDataContext';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import type { Ref } from 'react';
import { useCommentsNavigation } from '../CommentsNavigationContext';
import { LikesWidget } from '../PostFooter/LikesWidget';
import { ViewsWidget } from '../PostFooter/ViewsWidget';
import { useCommentedPost } from './CommentedPostContext';
import { useCommentContext } from './editing/CommentContext';
import { ModeTypes } from './editing/commentState';
import { preloadCommentForm } from './editing/LazyCommentForm';
import { useFocusAfterForm } from './editing/useFocusAfterForm';
import { useSetCommentMode } from './editing/useSetCommentMode';

/** The views, the likes and the reply button of the enclosing comment. */
export function CommentFooter() {
  const { saved, mode } = useCommentContext();
  const { prohibitComments, archived } = useCommentedPost();
  const replyButton = useFocusAfterForm<HTMLButtonElement>(mode !== ModeTypes.view);
  if (mode === ModeTypes.edit || saved.draft || saved.deleted) return null;
  return (
    <Row>
      <CommentViewsWidget />
      <CommentLikesWidget />
      {!prohibitComments && !archived && <NewCommentButton ref={replyButton} />}
    </Row>
  );
}

function CommentViewsWidget() {
  const { id, postId, createdTimestamp } = useCommentContext().saved;
  const { data: count } = useCommentViewsCount({ commentId: id, postId, createdTimestamp });
  return (
    <ViewsWidget
      isComment
      id={id}
      viewsCount={count}
      useViewsUnreadsHook={useCommentViewsAndUnreads}
    />
  );
}

function CommentLikesWidget() {
  const { id, likedByMe, totalLikes } = useCommentContext().saved;
  const { roomId } = useCommentedPost();
  const { likeComment, loading: isLiking } = useLikeComment({ id });
  const { unlikeComment, loading: isUnliking } = useUnlikeComment({ id });
  return (
    <LikesWidget
      id={id}
      roomId={roomId}
      useLikesHook={useCommentLikes}
      likedByMe={likedByMe}
      totalLikes={totalLikes}
      loading={isLiking || isUnliking}
      toggleLike={likedByMe ? unlikeComment : likeComment}
    />
  );
}

function NewCommentButton({ ref }: { ref: Ref<HTMLButtonElement> }) {
  const { id, user, comments, subCommentCount } = useCommentContext().saved;
  const { translate } = useTranslation();
  const setCommentMode = useSetCommentMode();
  const { commentDrafts } = useStoredCommentDraft();
  const { savePostCommentDraft } = useSavePostCommentDraft();
  const { scrollIntoView } = useCommentsNavigation();

  const reply = useSingleFlight(async () => {
    if (!commentDrafts) return setCommentMode(ModeTypes.add);
    // A member has one draft per post, so the stored one becomes the reply.
    await savePostCommentDraft({ commentId: commentDrafts.id, parentId: id });
    scrollIntoView();
  });
  const published = comments?.filter(({ draft }) => !draft) ?? [];
  const deleted = published.filter(({ deleted }) => deleted);
  // Both counts include deleted replies, which keep their place in the thread.
  const count = (subCommentCount || published.length) - deleted.length;
  const text = translate('reply_to_author', { name: user.displayName?.split(' ')[0] ?? '' });
  return (
    <Reply
      ref={ref}
      width="auto"
      leftIcon={comments ? faComments : faComment}
      text={count || text}
      aria-label={count ? `${text} (${count})` : undefined}
      onPointerEnter={preloadCommentForm}
      onFocus={preloadCommentForm}
      onClick={reply}
    />
  );
}

const Row = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: flex-end;
  gap: 0.5rem;
  margin-top: 0.5rem;
`;

const Reply = styled(Button)`
  height: 2.25rem;
`;
