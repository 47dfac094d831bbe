import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import {
  useCreatePostCommentDraft,
  useDeletePostComment,
  usePublishPostComment,
  useSavePostCommentDraft,
} from 'app/vantor/hooks/posts/mutations/commentMutations';
import {
  useCommentThread,
  useStoredCommentDraft,
} from 'app/vantor/hooks/posts/query/postComments/GlobalCommentsDataContext';
import { useIsRoomAdmin } from 'app/vantor/hooks/rooms/query/useIsRoomAdmin';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { CommentEditingStore, type EditingSnapshot } from './CommentEditingStore';
import { ModeTypes } from './commentState';

const GlobalCommentContext = createContext<CommentEditingStore | null>(null);

interface ProviderProps {
  postId: number;
  children: ReactNode;
}

/** Holds what is being written under a post. Goes inside `GlobalCommentsDataContextProvider`. */
export function GlobalCommentContextProvider({ postId, children }: ProviderProps) {
  const { getComment, ignoreDrafts } = useCommentThread();
  const { createPostCommentDraft } = useCreatePostCommentDraft();
  const { savePostCommentDraft } = useSavePostCommentDraft();
  const { publishPostComment } = usePublishPostComment();
  const { deletePostComment } = useDeletePostComment();

  const [store] = useState(() => {
    let hasCreationFailed = false;
    const editing: CommentEditingStore = new CommentEditingStore({
      async create(draft) {
        ignoreDrafts();
        const created = await createPostCommentDraft({ postId, ...draft }).catch((error) => {
          // One toast for a run of failures, not one for each keystroke.
          if (hasCreationFailed) markHandled(error);
          hasCreationFailed = true;
          throw error;
        });
        hasCreationFailed = false;
        if (!created) throw new Error('The response holds no draft');
        return created.id;
      },
      save(commentId, draft) {
        const request = savePostCommentDraft({ commentId, ...draft });
        // A new comment is saved all the time, and publishing carries its whole content anyway.
        if (!getComment(commentId)) request.catch(markHandled);
        return request;
      },
      publish(commentId, content) {
        const notifyPolicy = editing.getSnapshot().notifyRoom ? 'allMembers' : 'standard';
        return publishPostComment({ commentId, content, notifyPolicy });
      },
      remove: (commentId) => deletePostComment({ commentId }),
    });
    return editing;
  });
  useEffect(() => store.flush, [store]);

  return (
    <GlobalCommentContext value={store}>
      <StoredDraftOpener />
      {children}
    </GlobalCommentContext>
  );
}

/** Keeps a draft from an earlier visit open for editing whenever no other comment is active. */
function StoredDraftOpener() {
  const { switchMode, close } = useCommentEditing();
  const { commentDrafts: draft } = useStoredCommentDraft();
  const isIdle = useEditingState(({ activeCommentId }) => activeCommentId === null);
  useLayoutEffect(() => {
    if (draft && isIdle) switchMode(draft, ModeTypes.edit);
  }, [draft, isIdle, switchMode]);

  const id = draft?.id;
  const [lastId, setLastId] = useState(id);
  useLayoutEffect(() => {
    if (lastId !== undefined && lastId !== id) close(lastId);
    setLastId(id);
  }, [id, lastId, close]);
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
