import { DraftIndicator } from 'app/_components/DraftIndicator';
import { Translate } from 'app/_translate';
import type { CommentNode } from 'app/vantor/hooks/posts/query/postComments/commentTree';
import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import { styled, T6 } from 'lib/styling';
import { memo, useId } from 'react';
import { MaxWidthContainer } from '../MaxWidthContainer';
import { AddNewSubComment } from './AddNewComment';
import { CommentContentEditMode } from './CommentContentEditMode';
import { CommentContentViewMode } from './CommentContentViewMode';
import { useCommentedPost } from './CommentedPostContext';
import { CommentFooter } from './CommentFooter';
import { CommentHeader } from './CommentHeader';
import { CommentCard, CommentList } from './commentLayout';
import { CommentContextProvider, useCommentContext } from './editing/CommentContext';
import { ModeTypes } from './editing/commentState';
import { useEditingState } from './editing/GlobalCommentContext';
import { LoadAllSubComments, LoadPreviousComments } from './loadButtons';

/** From this depth on, a comment's replies follow its card instead of nesting in it. */
const FLATTEN_SUB_COMMENTS_DEPTH = 2;

interface CommentProps {
  comment: CommentNode;
  /** 0 for a top-level comment. */
  depth?: number;
}

/** One comment with its replies. */
export const Comment = memo(function Comment({ comment, depth = 0 }: CommentProps) {
  const { prohibitComments } = useCommentedPost();
  const isOpen = useEditingState(({ edits }) => edits.has(comment.id));
  if (comment.draft && prohibitComments && !isOpen) return null;

  const inner = depth > 0;
  const isFlat = depth >= FLATTEN_SUB_COMMENTS_DEPTH;
  const replies = (comment.comments || hasUnloadedReplies(comment)) && (
    <SubCommentList parent={comment} depth={depth} />
  );
  return (
    <Item data-comment-id={comment.id}>
      <ErrorBoundary resetKey={comment}>
        <CommentContextProvider comment={comment}>
          <CommentCard inner={inner}>
            <CommentContent inner={inner} />
            {!isFlat && replies && (
              <ReplyArea>
                {comment.hasMore && <LoadPreviousComments parentCommentId={comment.id} />}
                {replies}
              </ReplyArea>
            )}
            {!isFlat && <AddNewSubComment />}
          </CommentCard>
          {isFlat && replies}
          {isFlat && <AddNewSubComment />}
        </CommentContextProvider>
      </ErrorBoundary>
    </Item>
  );
});

/** An open edit stays even if somebody else deletes the comment, so that its text isn't lost. */
function CommentContent({ inner }: { inner: boolean }) {
  const { saved, mode } = useCommentContext();
  const isEdited = mode === ModeTypes.edit;
  const bylineId = useId();
  return (
    // Takes the focus without the replies, or a screen reader would read those out too.
    <Contents role="group" aria-labelledby={bylineId} tabIndex={-1}>
      {saved.deleted ? (
        <Deleted id={bylineId}>
          <Translate id="deleted_comment" />
        </Deleted>
      ) : (
        <CommentHeader comment={saved} bylineId={bylineId} inner={inner} />
      )}
      {isEdited && <CommentContentEditMode />}
      {!isEdited && !saved.deleted && (
        <>
          {saved.draft && (
            <DraftIndicator>
              <Translate id="panel_draft" />
            </DraftIndicator>
          )}
          <CommentContentViewMode comment={saved} />
        </>
      )}
      <CommentFooter />
    </Contents>
  );
}

/** A page of replies says so for certain. Until one is fetched, the count has to tell. */
const hasUnloadedReplies = ({ hasMore, comments = [], subCommentCount }: CommentNode) =>
  hasMore ?? comments.filter(({ draft }) => !draft).length < subCommentCount;

function SubCommentList({ parent, depth }: { parent: CommentNode; depth: number }) {
  const { id, comments } = parent;
  return (
    <>
      {hasUnloadedReplies(parent) && <LoadAllSubComments commentId={id} loadMore={!!comments} />}
      {comments && (
        <CommentList>
          {comments.map((reply) => (
            <Comment key={reply.id} comment={reply} depth={depth + 1} />
          ))}
        </CommentList>
      )}
    </>
  );
}

const Item = styled.li`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
`;

const Contents = styled(MaxWidthContainer)`
  box-sizing: border-box;
  padding: 0.5rem 0.75rem;
  border-radius: 0.375rem;
`;

const Deleted = styled(T6.withComponent('p'))`
  margin: 0.25rem 0;
  color: ${({ theme }) => theme.color.neutral[500]};
  text-align: center;
`;

const ReplyArea = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.25rem;
  padding: 0.5rem;
  border-radius: 0 0 0.375rem 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
`;
