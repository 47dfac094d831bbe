import { createContext, useContext } from 'react';
import type { PostListRefetchStatus, RefetchEntry } from './postListRegister';

export interface PostListRefetch {
  /** Flags lists after a change to their posts, or notes that they have been loaded. */
  setShouldRefetchPostList: (entries: RefetchEntry[]) => void;
  /** Nothing for a list that has not been loaded in this session. */
  getPostListRefetchStatus: (list: { key: string }) => PostListRefetchStatus | undefined;
  getPostListKey: (unreadKey: string) => string | undefined;
}

export const PostListRefetchContext = createContext<PostListRefetch | null>(null);

/** Tells which lists of posts are to load again. There is none outside the signed-in frame. */
export const usePostListRefetchContext = () => useContext(PostListRefetchContext);
