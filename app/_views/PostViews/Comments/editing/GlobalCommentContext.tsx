import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { isEqual } from 'app/_helpers/isEqual';
import { useTranslation } from 'app/_translate/TranslationContext';
import {
  useCreateCommentDraftOnce,
  useDiscardCommentDraft,
  usePublishPostComment,
  useSavePostCommentDraft,
} from 'app/vantor/hooks/posts/mutations/commentMutations';
import type { PostComment } from 'app/vantor/hooks/posts/query/postComments/commentTree';
import {
  useCommentThread,
  useStoredCommentDraft,
} from 'app/vantor/hooks/posts/query/postComments/GlobalCommentsDataContext';
import { useIsRoomAdmin } from 'app/vantor/hooks/rooms/query/useIsRoomAdmin';
import { isServerRejection } from 'app/vantor/hooks/shared/isServerRejection';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { CommentEditingStore, type EditingSnapshot } from './CommentEditingStore';
import { hasCommentContentChanged, ModeTypes } from './commentState';
import { type Draft, EndedElsewhere } from './DraftQueue';
import { UnsavedComment } from './UnsavedComment';

const GlobalCommentContext = createContext<CommentEditingStore | null>(null);

interface ProviderProps {
  postId: number;
  children: ReactNode;
}

/** Holds what is being written under a post. Goes inside `GlobalCommentsDataContextProvider`. */
export function GlobalCommentContextProvider({ postId, children }: ProviderProps) {
  const { getComment, fetchDraft, ignoreDrafts } = useCommentThread();
  const createDraft = useCreateCommentDraftOnce<Draft>(postId);
  const { savePostCommentDraft } = useSavePostCommentDraft();
  const { publishPostComment } = usePublishPostComment();
  const discardCommentDraft = useDiscardCommentDraft();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const { translate } = useTranslation();

  const [store] = useState(() => {
    let hasCreationFailed = false;
    /** The last comment that was sent to be posted and got no answer. */
    let unanswered: { commentId: number; content: Draft['content'] } | undefined;
    function endedElsewhere() {
      enqueueSnackbar(translate('comment_draft_ended'));
      return new EndedElsewhere();
    }
    const editing: CommentEditingStore = new CommentEditingStore({
      async create(draft) {
        ignoreDrafts();
        const created = await createDraft(draft).catch((error) => {
          // One toast for a run of failures, not one for each keystroke.
          if (hasCreationFailed) markHandled(error);
          hasCreationFailed = true;
          throw error;
        });
        hasCreationFailed = false;
        return created;
      },
      async save(commentId, draft) {
        // A new comment is saved all the time, and publishing carries its whole content anyway.
        const isNew = !getComment(commentId);
        try {
          await savePostCommentDraft({ commentId, ...draft });
        } catch (error) {
          const isRefused = isServerRejection(error);
          if (isNew || isRefused) markHandled(error);
          if (isRefused && !(await fetchDraft(commentId))?.draft) throw endedElsewhere();
          if (!isNew && isRefused) enqueueError(translate('error_saving_draft'));
          throw error;
        }
      },
      async publish(commentId, content, isEdit) {
        const isPosted = (saved?: PostComment, isSent = true) =>
          saved?.draft === false &&
          // What was sent as a draft needs no comparison.
          ((isSent && !isEdit) || !hasCommentContentChanged({ state: { content }, saved }));
        const isSentAgain = isEqual(unanswered, { commentId, content });
        if (isSentAgain || !isEdit) {
          const saved = await fetchDraft(commentId);
          if (isPosted(saved, isSentAgain)) return;
          if (!isEdit && !saved?.draft) throw endedElsewhere();
        }
        const notifyPolicy = editing.getSnapshot().notifyRoom ? 'allMembers' : 'standard';
        try {
          await publishPostComment({ commentId, content, notifyPolicy });
        } catch (error) {
          markHandled(error);
          if (isServerRejection(error)) throw error;
          unanswered = { commentId, content };
          if (!isPosted(await fetchDraft(commentId).catch(() => undefined))) throw error;
        }
      },
      remove: discardCommentDraft,
    });
    return editing;
  });
  useEffect(() => store.flush, [store]);

  return (
    <GlobalCommentContext value={store}>
      <StoredDraftOpener />
      <UnsavedComment postId={postId} />
      {children}
    </GlobalCommentContext>
  );
}

/** Keeps a draft from an earlier visit open for editing whenever no other comment is active. */
function StoredDraftOpener() {
  const { switchMode, release } = useCommentEditing();
  const { getComment } = useCommentThread();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const { commentDrafts: draft } = useStoredCommentDraft();
  const isIdle = useEditingState(({ activeCommentId }) => activeCommentId === null);
  useLayoutEffect(() => {
    if (draft && isIdle) switchMode(draft, ModeTypes.edit);
  }, [draft, isIdle, switchMode]);

  const id = draft?.id;
  const [lastId, setLastId] = useState(id);
  const releaseLast = useEffectEvent((endedId: number) => {
    if (release(endedId, getComment(endedId))) enqueueSnackbar(translate('comment_draft_ended'));
  });
  useLayoutEffect(() => {
    if (lastId !== undefined && lastId !== id) releaseLast(lastId);
    setLastId(id);
  }, [id, lastId]);
  return null;
}

/** The store's actions. Never causes a re-render. */
export function useCommentEditing() {
  const store = use(GlobalCommentContext);
  if (!store) throw new Error('GlobalCommentContextProvider is missing');
  return store;
}

/** Re-renders only when the selected value changes. */
export function useEditingState<Value>(select: (snapshot: EditingSnapshot) => Value) {
  const { subscribe, getSnapshot } = useCommentEditing();
  return useSyncExternalStore(subscribe, () => select(getSnapshot()));
}

/** The thread's active comment and its notify choice. Typing doesn't re-render the caller. */
export function useGlobalCommentContext() {
  const { saved } = usePostContextState();
  return {
    activeCommentId: useEditingState((editing) => editing.activeCommentId),
    notifyRoom: useEditingState((editing) => editing.notifyRoom),
    setNotifyRoom: useCommentEditing().setNotifyRoom,
    userCanNotifyRoom: useIsRoomAdmin({ roomId: saved?.room?.id ?? 0 }),
  };
}
