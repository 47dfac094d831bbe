import { useAllUnreadNotificationCounts } from 'app/vantor/hooks/notifications/UnreadNotificationsContext/NotificationsContext';
import { onRoomEvent } from 'app/vantor/hooks/notifications/UnreadNotificationsContext/roomChanges';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { type ReactNode, useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { PostListType, roomListKeys, uncountedListKeys } from '../query/postListRequest';
import { takePreloads } from '../query/preloadPostList';
import { PostListRefetchContext } from './PostListRefetchContext';
import {
  getPostListKey,
  type PostListRegister,
  type RefetchEntry,
  withCounts,
  withEntries,
} from './postListRegister';

const { home, privatePosts } = PostListType;

const nowInSeconds = () => Math.floor(Date.now() / 1000);

/**
 * Tracks, for the whole session, when each post list was loaded and whether it is stale. A list
 * goes stale when code that changes posts flags it, or when its room's posts or unread count change.
 */
export function PostListRefetchContextProvider({ children }: { children: ReactNode }) {
  const { unreadCounts } = useAllUnreadNotificationCounts();
  const [register, setRegister] = useState<PostListRegister>({});

  const [previousCounts, setPreviousCounts] = useState(unreadCounts);
  if (previousCounts !== unreadCounts) {
    setPreviousCounts(unreadCounts);
    setRegister((lists) => withCounts(lists, previousCounts, unreadCounts));
  }

  const setShouldRefetchPostList = useCallback((entries: RefetchEntry[]) => {
    const now = nowInSeconds();
    setRegister((lists) => withEntries(lists, entries, now));
  }, []);

  const homefeedRoomIds = useUser().data?.homefeedRoomIds;
  const listsOf = (roomId: number) => {
    const keys = roomId ? roomListKeys(roomId) : [privatePosts];
    return homefeedRoomIds?.includes(roomId) ? [...keys, home] : keys;
  };
  const flagLists = useEffectEvent((roomId: number, change: number) => {
    // The count itself flags the others when it changes.
    const keys = change > 0 ? uncountedListKeys(roomId) : listsOf(roomId);
    setShouldRefetchPostList(keys.map((key) => ({ key, shouldRefetch: true })));
  });
  useEffect(() => onRoomEvent((...event) => flagLists(...event)), []);

  /** Preloaded lists read their first page from the cache and never report a load themselves. */
  useEffect(() => {
    for (const [key, page] of takePreloads()) {
      const markLoaded = () => setShouldRefetchPostList([{ key, shouldRefetch: false }]);
      page.then(markLoaded, () => {});
    }
  }, [setShouldRefetchPostList]);

  const value = useMemo(
    () => ({
      setShouldRefetchPostList,
      getPostListRefetchStatus: ({ key }: { key: string }) => register[key],
      getPostListKey,
    }),
    [setShouldRefetchPostList, register],
  );
  return <PostListRefetchContext value={value}>{children}</PostListRefetchContext>;
}
