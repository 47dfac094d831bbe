import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { type RefObject, useCallback, useLayoutEffect, useRef, useState } from 'react';
import { PostMode } from './types';

/**
 * A copy of the saved post. In view mode it follows the latest data. In edit mode it is frozen, so
 * that updates don't disturb the author. For a new post it is the draft.
 */
export function usePostCopy(mode: PostMode, newest: KnownPost | null) {
  const [copy, setCopy] = useState({ mode, post: newest });
  const isRead = mode === PostMode.view || copy.mode === PostMode.view;
  if (isRead && (copy.mode !== mode || copy.post !== newest)) setCopy({ mode, post: newest });

  const live = useRef(copy.post);
  useLayoutEffect(() => {
    live.current = copy.post;
  }, [copy.post]);
  const setPost = useCallback((post: KnownPost | null) => {
    live.current = post;
    setCopy((current) => ({ ...current, post }));
  }, []);
  /** Goes on with the version that an earlier edit was made on. Call it when switching to edit mode. */
  const resumePost = useCallback(
    (post: KnownPost | null) => setCopy({ mode: PostMode.edit, post }),
    [],
  );
  return {
    saved: copy.post,
    /** The same, including changes that have not rendered yet. */
    liveSaved: live as Readonly<RefObject<KnownPost | null>>,
    setSaved: setPost,
    resumePost,
  };
}
