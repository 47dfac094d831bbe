import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { onFirstConnection } from 'app/vantor/client/reconnections';
import { GET_POST_COMMENTS } from 'app/vantor/gql/src/posts/query/getPostComments';
import { usePaginatedCommentsPageSize } from 'app/vantor/hooks/settings/paginatedComments/usePaginatedCommentsPageSize';
import { fetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';
import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useMemo,
  useState,
  useSyncExternalStore,
} from 'react';
import { CommentThreadStore } from './CommentThreadStore';
import { onTranslation } from './commentTranslations';
import { draftIn } from './commentTree';

interface Visit {
  postId: number;
  client: ApolloClient;
  store: CommentThreadStore;
}

/** To the threads on screen, and to those in which a comment is still being saved. */
let visits: Visit[] = [];
onSessionChange(() => {
  visits = [];
});

/** The thread of an earlier visit that the next one goes on with. */
const findUnfinished = (postId: number, client: ApolloClient) =>
  visits.find((last) => last.postId === postId && last.client === client && last.store.isSaving())
    ?.store;

const GlobalCommentsDataContext = createContext<CommentThreadStore | null>(null);

interface ProviderProps {
  postId: number;
  children: ReactNode;
}

/** Loads and holds one post's comments. Key it by the post's id. */
export function GlobalCommentsDataContextProvider({ postId, children }: ProviderProps) {
  const client = useApolloClient();
  const pageSize = usePaginatedCommentsPageSize();
  const [store] = useState(
    () =>
      findUnfinished(postId, client) ??
      new CommentThreadStore(async ({ parentCommentId, lastId, ...size }) => {
        const data = await fetchLatest(client, GET_POST_COMMENTS, {
          input: { postId, pageSize, ...size, parentCommentId, cursor: { lastId } },
        });
        const page = data?.getPostCommentsPaginated;
        return { comments: page?.comments ?? [], hasMore: page?.cursor.hasMore ?? false };
      }),
  );
  const isLoading = useSyncExternalStore(store.subscribe, () => store.getSnapshot().loading);
  useEffect(() => {
    const others = visits.filter((last) => last.store !== store);
    visits = others.filter((last) => last.store.isShown() || last.store.isSaving());
    visits.push({ postId, client, store });
    void store.refetch();
  }, [postId, client, store]);
  // Catches up after a reconnect, and on a cold load that was faster than the socket.
  const catchUp = useLiveRefetch(store.refetch, { isPaused: isLoading });
  useEffect(() => onFirstConnection(catchUp), [catchUp]);
  useEffect(() => onTranslation(postId, store.showTranslations), [postId, store]);
  return <GlobalCommentsDataContext value={store}>{children}</GlobalCommentsDataContext>;
}

/** `addUpdateComment`, `fetchMore`, `refetch` and `getComment`. Never causes a re-render. */
export function useCommentThread() {
  const store = use(GlobalCommentsDataContext);
  if (!store) throw new Error('GlobalCommentsDataContextProvider is missing');
  return store;
}

/** The member's stored draft. Re-renders only when that changes, so each comment may use it. */
export function useStoredCommentDraft() {
  const { subscribe, getSnapshot } = useCommentThread();
  const commentDrafts = useSyncExternalStore(subscribe, () => draftIn(getSnapshot().tree));
  return { hasDraft: !!commentDrafts, commentDrafts };
}

/** The whole thread. Re-renders whenever any comment changes. */
export function usePostComments() {
  const { subscribe, getSnapshot, refetch, fetchMore, addUpdateComment } = useCommentThread();
  const { tree, loading, error } = useSyncExternalStore(subscribe, getSnapshot);
  const { comments } = tree;
  const hasMore = tree.ranges.get(0)?.hasMore ?? false;
  const data = useMemo(() => ({ hasMore, comments }), [hasMore, comments]);
  const draft = useStoredCommentDraft();
  return { loading, error, data, ...draft, refetch, hasMore, fetchMore, addUpdateComment };
}
