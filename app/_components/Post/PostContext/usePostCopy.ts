import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useCallback, useState } from 'react';
import { PostMode } from './types';

/**
 * The saved post as its readers and writers see it. Read, it is always the newest. Being written, it
 * stays what it was at the start, so that nothing changes under the writer's hands; of a new post, it is
 * the draft.
 */
export function usePostCopy(mode: PostMode, newest: KnownPost | null) {
  const [copy, setCopy] = useState({ mode, post: newest });
  const isRead = mode === PostMode.view || copy.mode === PostMode.view;
  if (isRead && (copy.mode !== mode || copy.post !== newest)) setCopy({ mode, post: newest });

  const setPost = useCallback(
    (post: KnownPost | null) => setCopy((current) => ({ ...current, post })),
    [],
  );
  return [copy.post, setPost] as const;
}
