import { useTranslation } from 'app/_translate/TranslationContext';
import { useCommentThread } from 'app/vantor/hooks/posts/query/postComments/GlobalCommentsDataContext';
import { useLayoutEffect } from 'react';
import { useCommentContext } from './editing/CommentContext';
import { isUnsaved } from './editing/CommentEditingStore';
import { hasContent, ModeTypes } from './editing/commentState';
import { useEditingState } from './editing/GlobalCommentContext';
import { LazyCommentForm } from './editing/LazyCommentForm';
import { useSetCommentMode } from './editing/useSetCommentMode';

/** The form of the enclosing comment while it is edited, or of a draft from an earlier visit. */
export function CommentContentEditMode() {
  const { translate } = useTranslation();
  const { saved } = useCommentContext();
  const setCommentMode = useSetCommentMode();
  const writing = useEditingState(({ edits }) => edits.get(saved.id));
  const { getOriginal } = useCommentThread();
  const receive = writing?.receive;
  useLayoutEffect(() => {
    // The thread has drafts as they were opened, and nothing of what was deleted.
    if (!saved.draft && !saved.deleted) receive?.(getOriginal(saved));
  }, [saved, receive, getOriginal]);
  if (!writing) return null;

  const { draft } = saved;
  const hasChanged = isUnsaved(writing);
  return (
    <LazyCommentForm
      writing={writing}
      autofocus={!draft}
      placeholder={translate('type_your_comment')}
      submit={{
        text: translate(draft ? 'post_comment' : 'update_comment'),
        pendingText: translate(draft ? 'posting_comment' : 'updating_comment'),
        disabled: !hasContent(writing.state) || !(draft || hasChanged),
      }}
      dismiss={
        draft
          ? { text: translate('discard_draft'), onClick: writing.discard }
          : {
              text: translate(hasChanged ? 'discard_updates' : 'cancel'),
              onClick: () => setCommentMode(ModeTypes.view),
            }
      }
    />
  );
}
