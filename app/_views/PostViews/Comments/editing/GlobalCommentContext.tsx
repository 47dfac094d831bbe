import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { isEqual } from 'app/_helpers/isEqual';
import { PlaceContext } from 'app/_helpers/unsavedWork/places';
import { useTranslation } from 'app/_translate/TranslationContext';
import {
  useCreateCommentDraftOnce,
  useDiscardCommentDraft,
  usePublishPostComment,
  useSavePostCommentDraft,
} from 'app/vantor/hooks/posts/mutations/commentMutations';
import type { CommentThreadStore } from 'app/vantor/hooks/posts/query/postComments/CommentThreadStore';
import type { PostComment } from 'app/vantor/hooks/posts/query/postComments/commentTree';
import {
  useCommentThread,
  useStoredCommentDraft,
} from 'app/vantor/hooks/posts/query/postComments/GlobalCommentsDataContext';
import { useIsRoomAdmin } from 'app/vantor/hooks/rooms/query/useIsRoomAdmin';
import { isRecordRefused, isServerRejection } from 'app/vantor/hooks/shared/isServerRejection';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { onBackOnline } from 'lib/backOnline';
import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useInsertionEffect,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { CommentEditingStore, type EditingSnapshot } from './CommentEditingStore';
import { hasCommentContentChanged, ModeTypes } from './commentState';
import { type Draft, type DraftRequests, EndedElsewhere } from './DraftQueue';
import { UnsavedComment } from './UnsavedComment';

/** What is being written in each thread. */
const stores = new WeakMap<CommentThreadStore, CommentEditingStore>();

const GlobalCommentContext = createContext<CommentEditingStore | null>(null);

interface ProviderProps {
  postId: number;
  children: ReactNode;
}

/** Holds what is being written under a post. Goes inside `GlobalCommentsDataContextProvider`. */
export function GlobalCommentContextProvider({ postId, children }: ProviderProps) {
  const thread = useCommentThread();
  const { fetchComment, ignoreDrafts, subscribe, getComment } = thread;
  const createDraft = useCreateCommentDraftOnce<Draft>(postId);
  const { savePostCommentDraft } = useSavePostCommentDraft();
  const { publishPostComment } = usePublishPostComment();
  const discardCommentDraft = useDiscardCommentDraft();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const { inputs } = use(PlaceContext);
  const { refetchPost } = usePostContextState();

  const [store] = useState(() => {
    const last = stores.get(thread);
    if (last) return last;
    /** The last comment that was sent to be posted and got no answer. */
    let unanswered: { commentId: number; content: Draft['content'] } | undefined;

    /** The form says what has failed. After a refusal, the post may be closed to comments, or gone. */
    const quietly = <Result,>(request: Promise<Result>) =>
      request.catch(async (error) => {
        markHandled(error);
        if (isRecordRefused(error)) await store.refetchPost();
        throw error;
      });
    const reportEnd = () => enqueueSnackbar(translate('comment_draft_ended'));

    const requests: DraftRequests = {
      async create(draft) {
        ignoreDrafts();
        return quietly(createDraft(draft));
      },
      async read(commentId) {
        const comment = await quietly(fetchComment(commentId));
        return comment?.draft ? comment : undefined;
      },
      async save(commentId, draft) {
        const { data } = await quietly(savePostCommentDraft({ commentId, ...draft }));
        return data?.savePostCommentDraft ?? draft;
      },
      async publish(commentId, { content, parentId }, check, { isEdit, isStored }) {
        const isPosted = (saved?: PostComment, isSent = true) =>
          saved?.draft === false &&
          // What was sent as a draft needs no comparison.
          ((isSent && !isEdit) || !hasCommentContentChanged({ state: { content }, saved }));
        const fetchSaved = () => quietly(fetchComment(commentId, parentId));
        const saved = await fetchSaved();
        if (isPosted(saved, isStored || isEqual(unanswered, { commentId, content }))) return;
        if (!isEdit && !saved?.draft) {
          reportEnd();
          throw new EndedElsewhere();
        }
        if (saved && !saved.deleted) check(saved);
        const notifyPolicy = store.getSnapshot().notifyRoom ? 'allMembers' : 'standard';
        try {
          await quietly(publishPostComment({ commentId, content, notifyPolicy }));
        } catch (error) {
          if (isServerRejection(error)) throw error;
          unanswered = { commentId, content };
          if (!isPosted(await fetchSaved().catch(() => undefined))) throw error;
        }
      },
      remove: discardCommentDraft,
      reportEnd,
      reportMerge: () => enqueueSnackbar(translate('comment_merged')),
    };
    const store: CommentEditingStore = new CommentEditingStore(requests);
    stores.set(thread, store);
    thread.isSaving = store.isSaving;
    return store;
  });
  useInsertionEffect(() => {
    store.flushInputs = () => inputs.flush();
    store.refetchPost = refetchPost;
  });
  useEffect(() => store.leave, [store]);
  useEffect(() => onBackOnline(store.refresh), [store]);
  useEffect(() => subscribe(() => store.releaseEnded(getComment)), [store, subscribe, getComment]);

  return (
    <GlobalCommentContext value={store}>
      <StoredDraftOpener />
      <UnsavedComment postId={postId} />
      {children}
    </GlobalCommentContext>
  );
}

/**
 * Keeps a draft from an earlier visit open for editing whenever no other comment is active. While the
 * post's comments are off, that goes only for one that was open before.
 */
function StoredDraftOpener() {
  const { switchMode } = useCommentEditing();
  const { commentDrafts: draft } = useStoredCommentDraft();
  // What a list knows of the post doesn't include whether it has comments.
  const isOpen = usePostContextState().saved?.prohibitComments === false;
  const isOpenable = useEditingState(
    ({ activeCommentId, edits }) =>
      activeCommentId === null && (isOpen || edits.has(draft?.id ?? 0)),
  );
  useLayoutEffect(() => {
    if (draft && isOpenable) switchMode(draft, ModeTypes.edit);
  }, [draft, isOpenable, switchMode]);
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
