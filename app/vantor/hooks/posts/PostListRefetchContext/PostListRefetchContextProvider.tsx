import { useAllUnreadNotificationCounts } from 'app/vantor/hooks/notifications';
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
 * Remembers for the whole session which lists of posts have been loaded and when, and which of them are
 * to load again: code that changes posts says so, and so does every change of an unread count.
 */
export function PostListRefetchContextProvider({ children }: { children: ReactNode }) {
  const { unreadCounts } = useAllUnreadNotificationCounts();
  const [register, setRegister] = useState<PostListRegister>({});

  const [counted, setCounted] = useState(unreadCounts);
  if (counted !== unreadCounts) {
    setCounted(unreadCounts);
    setRegister((lists) => withCounts(lists, counted, unreadCounts));
  }

  const setShouldRefetchPostList = useCallback((entries: RefetchEntry[]) => {
    const now = nowInSeconds();
    setRegister((lists) => withEntries(lists, entries, now));
  }, []);

  /** These lists will find their first page in the cache, and have nothing to note. */
  useEffect(() => {
    for (const [key, page] of takePreloads()) {
      const note = () => setShouldRefetchPostList([{ key, shouldRefetch: false }]);
      page.then(note, () => {});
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
