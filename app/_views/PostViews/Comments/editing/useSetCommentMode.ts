import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useTranslation } from 'app/_translate/TranslationContext';
import {
  useCommentThread,
  useStoredCommentDraft,
} from 'app/vantor/hooks/posts/query/postComments/GlobalCommentsDataContext';
import { useCommentsNavigation } from '../../CommentsNavigationContext';
import { useCommentContext } from './CommentContext';
import { isUnsaved } from './CommentEditingStore';
import { ModeTypes } from './commentState';
import { useCommentEditing } from './GlobalCommentContext';

const QUESTIONS = {
  draft: ['discard_comment_draft', 'discard_comment_draft_message', 'discard_draft'],
  updates: [
    'discard_comment_updates',
    'discard_comment_updates_message',
    'discard_comment_updates',
  ],
} as const;

/** Changes the enclosing comment's mode, after a prompt if that would discard something. */
export function useSetCommentMode() {
  const { saved, mode: currentMode } = useCommentContext();
  const editing = useCommentEditing();
  const { getComment, showOriginal } = useCommentThread();
  const { commentDrafts } = useStoredCommentDraft();
  const { scrollIntoView } = useCommentsNavigation();
  const { openModal } = useModal();
  const { translate } = useTranslation();

  return (mode: ModeTypes) => {
    if (mode === currentMode) return scrollIntoView();
    const switchMode = () => {
      if (mode === ModeTypes.edit) showOriginal(saved.id);
      editing.switchMode(getComment(saved.id) ?? saved, mode);
    };
    const confirm = (question: keyof typeof QUESTIONS, discard?: () => Promise<void>) => {
      const [title, message, button] = QUESTIONS[question];
      openModal(
        ModalType.confirmAction,
        { title: translate(title) },
        {
          message: translate(message),
          confirmButtonText: translate(button),
          confirmAction: discard,
          // The draft's form does it.
          hideLoading: true,
          onConfirmed: switchMode,
        },
      );
    };

    const { activeCommentId, globalMode, newComment, edits } = editing.getSnapshot();
    const edit = globalMode === ModeTypes.edit && edits.get(activeCommentId ?? 0);
    if (!edit) return editing.hasNewComment() ? confirm('draft', newComment.discard) : switchMode();
    if (isUnsaved(edit) || editing.isUploading()) return confirm('updates');
    // Leaving an edit goes back to the stored draft, so only another comment competes with it.
    const draft = mode !== ModeTypes.view && edits.get(commentDrafts?.id ?? 0);
    return draft ? confirm('draft', draft.discard) : switchMode();
  };
}
