import { useAllUnreadNotificationCounts } from 'app/vantor/hooks/notifications/UnreadNotificationsContext/NotificationsContext';
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { takePreloads } from '../query/preloadPostList';
import { PostListRefetchContext } from './PostListRefetchContext';
import {
  getPostListKey,
  type PostListRegister,
  type RefetchEntry,
  withCounts,
  withEntries,
} from './postListRegister';

const nowInSeconds = () => Math.floor(Date.now() / 1000);

/**
 * Tracks, for the whole session, when each post list was loaded and whether it is stale. A list
 * goes stale when code that changes posts flags it, or when its unread count changes.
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
