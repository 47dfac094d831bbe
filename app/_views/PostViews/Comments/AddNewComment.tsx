import { keyframes } from '@emotion/react';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled } from 'lib/styling';
import { useState } from 'react';
import { useCommentsNavigation } from '../CommentsNavigationContext';
import { MaxWidthContainer } from '../MaxWidthContainer';
import { CommentCard } from './commentLayout';
import { useCommentContext } from './editing/CommentContext';
import { hasContent, ModeTypes } from './editing/commentState';
import { useCommentEditing, useEditingState } from './editing/GlobalCommentContext';
import { LazyCommentForm, preloadCommentForm } from './editing/LazyCommentForm';
import { useFocusAfterForm } from './editing/useFocusAfterForm';

/** The box under the thread. Until it is first used it is only a button, and loads no editor. */
export function AddNewComment() {
  const { translate } = useTranslation();
  const { shouldScrollIntoView } = useCommentsNavigation();
  const resetCount = useEditingState((editing) => editing.resetCount);
  const isStarted = useEditingState(({ newComment }) => hasContent(newComment.state));
  // Publishing or discarding changes the count, which closes the box again.
  const [openedAt, setOpenedAt] = useState<number>();
  const isOpen = openedAt === resetCount;
  if (!isOpen && (shouldScrollIntoView || isStarted)) setOpenedAt(resetCount);
  const [isResumed] = useState(isStarted);
  const prompt = useFocusAfterForm<HTMLButtonElement>(isOpen);

  return (
    <CommentCard inner={false}>
      <Contents>
        {isOpen ? (
          <NewCommentForm key={resetCount} autofocus={!isResumed || !isStarted} />
        ) : (
          <Prompt
            ref={prompt}
            type="button"
            onPointerEnter={preloadCommentForm}
            onFocus={preloadCommentForm}
            onClick={() => setOpenedAt(resetCount)}
          >
            {translate('type_your_comment')}...
          </Prompt>
        )}
      </Contents>
    </CommentCard>
  );
}

/** The reply box of the enclosing comment, while it is being answered. */
export function AddNewSubComment() {
  const { saved, mode } = useCommentContext();
  if (mode !== ModeTypes.add) return null;
  return (
    <ReplyBox inner>
      <Contents>
        <NewCommentForm autofocus parentId={saved.id} />
      </Contents>
    </ReplyBox>
  );
}

function NewCommentForm({ autofocus, parentId }: { autofocus: boolean; parentId?: number }) {
  const { translate } = useTranslation();
  const { enqueueSnackbar } = useSnackbar();
  const { hasNewComment, close } = useCommentEditing();
  const writing = useEditingState(({ newComment }) => newComment);
  const [isFocusWanted] = useState(autofocus);
  const inner = parentId !== undefined;
  const isEmpty = !hasContent(writing.state);

  async function dismiss() {
    if (!hasNewComment()) return inner && close(parentId);
    await writing.discard();
    enqueueSnackbar(translate('draft_discarded'));
  }
  return (
    <LazyCommentForm
      writing={writing}
      autofocus={isFocusWanted}
      placeholder={`${translate(inner ? 'type_your_reply' : 'type_your_comment')}...`}
      submit={{
        text: translate(inner ? 'post_reply' : 'post_comment'),
        pendingText: translate(inner ? 'posting_reply' : 'posting_comment'),
        disabled: isEmpty,
      }}
      dismiss={
        inner || !isEmpty
          ? { text: translate(isEmpty ? 'cancel' : 'discard_draft'), onClick: dismiss }
          : undefined
      }
    />
  );
}

const Contents = styled(MaxWidthContainer)`
  box-sizing: border-box;
  padding: 0.75rem;
`;

const appear = keyframes`from { opacity: 0; }`;

const ReplyBox = styled(CommentCard)`
  box-shadow: none;
  animation: ${appear} 350ms ease-out;

  @media (prefers-reduced-motion: reduce) {
    animation: none;
  }
`;

const Prompt = styled.button`
  display: block;
  padding: 0 0.75rem;
  width: 100%;
  height: 2.75rem;
  border: 2px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[600]};
  font: inherit;
  text-align: start;
  cursor: text;

  &:hover {
    background: ${({ theme }) => theme.color.neutral[100]};
  }
`;
