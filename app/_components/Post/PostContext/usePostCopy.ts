import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useCallback, useState } from 'react';
import { PostMode } from './types';

/**
 * A copy of the saved post. In view mode it follows the latest data. In edit mode it is frozen, so
 * that updates don't disturb the author. For a new post it is the draft.
 */
export function usePostCopy(mode: PostMode, newest: KnownPost | null) {
  const [copy, setCopy] = useState({ mode, post: newest });
  const isRead = mode === PostMode.view || copy.mode === PostMode.view;
  if (isRead && (copy.mode !== mode || copy.post !== newest)) setCopy({ mode, post: newest });

  const setPost = useCallback(
    (post: KnownPost | null) => setCopy((current) => ({ ...current, post })),
    [],
  );
  /** Goes on with the version that an earlier edit was made on. Call it when switching to edit mode. */
  const resumePost = useCallback(
    (post: KnownPost | null) => setCopy({ mode: PostMode.edit, post }),
    [],
  );
  return [copy.post, setPost, resumePost] as const;
}
