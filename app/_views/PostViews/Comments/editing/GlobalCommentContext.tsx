import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import {
  useCreatePostCommentDraft,
  useDiscardCommentDraft,
  usePublishPostComment,
  useSavePostCommentDraft,
} from 'app/vantor/hooks/posts/mutations/commentMutations';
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
  const { getComment, fetchDraft, fetchDrafts, ignoreDrafts } = useCommentThread();
  const { createPostCommentDraft } = useCreatePostCommentDraft();
  const { savePostCommentDraft } = useSavePostCommentDraft();
  const { publishPostComment } = usePublishPostComment();
  const discardCommentDraft = useDiscardCommentDraft();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const { translate } = useTranslation();

  const [store] = useState(() => {
    let hasCreationFailed = false;
    /** What a creation has sent that got no answer: the server may have the draft. */
    let unanswered: Draft | undefined;
    async function findUnanswered() {
      if (!unanswered) return undefined;
      const { content } = unanswered;
      const drafts = await fetchDrafts();
      return drafts.find((saved) => !hasCommentContentChanged({ state: { content }, saved }));
    }
    function endedElsewhere() {
      enqueueSnackbar(translate('comment_draft_ended'));
      return new EndedElsewhere();
    }
    const editing: CommentEditingStore = new CommentEditingStore({
      async create(draft) {
        ignoreDrafts();
        const found = await findUnanswered();
        unanswered = undefined;
        if (found) {
          await savePostCommentDraft({ commentId: found.id, ...draft });
          return found.id;
        }
        const created = await createPostCommentDraft({ postId, ...draft }).catch((error) => {
          if (!isServerRejection(error)) unanswered = draft;
          // One toast for a run of failures, not one for each keystroke.
          if (hasCreationFailed) markHandled(error);
          hasCreationFailed = true;
          throw error;
        });
        hasCreationFailed = false;
        if (!created) throw new Error('The response holds no draft');
        return created.id;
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
        const current = isEdit ? undefined : await fetchDraft(commentId);
        if (!isEdit && !current?.draft) {
          const state = { content };
          if (!current || hasCommentContentChanged({ state, saved: current })) {
            throw endedElsewhere();
          }
          // It is posted: only the answer to an earlier attempt was lost.
          return;
        }
        const notifyPolicy = editing.getSnapshot().notifyRoom ? 'allMembers' : 'standard';
        try {
          await publishPostComment({ commentId, content, notifyPolicy });
        } catch (error) {
          markHandled(error);
          if (isServerRejection(error)) throw error;
          // Perhaps only the answer was lost.
          const saved = await fetchDraft(commentId).catch(() => undefined);
          const isPosted = saved?.draft === false;
          if (!isPosted || hasCommentContentChanged({ state: { content }, saved })) throw error;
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
