import { createContext, useContext } from 'react';
import type { PostListRefetchStatus, RefetchEntry } from './postListRegister';

export interface PostListRefetch {
  /** Marks lists as stale after a change to their posts, or as freshly loaded. */
  setShouldRefetchPostList: (entries: RefetchEntry[]) => void;
  /** Returns undefined for a list that has not been loaded in this session. */
  getPostListRefetchStatus: (list: { key: string }) => PostListRefetchStatus | undefined;
  getPostListKey: (unreadKey: string) => string | undefined;
}

export const PostListRefetchContext = createContext<PostListRefetch | null>(null);

/** Tracks which post lists need a refetch. Null outside the signed-in app. */
export const usePostListRefetchContext = () => useContext(PostListRefetchContext);
