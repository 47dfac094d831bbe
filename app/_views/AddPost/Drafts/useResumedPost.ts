import { carriedContent } from 'app/_components/Post/PostContext/carriedContent';
import { keptPost } from 'app/_components/Post/PostContext/keptPost';
import type { PreFilledPost } from 'app/_components/Post/PostContext/types';
import { isEqual } from 'app/_helpers/isEqual';
import { keepWork } from 'app/_helpers/unsavedWork/keptWork';
import { useEffect, useState } from 'react';

/**
 * What was in the composer when the member's last session ended. If its draft has changed since, as
 * on another device, the text waits for the next new post instead: neither version may be lost.
 */
export function useResumedPost(opened?: PreFilledPost) {
  const [{ kept, isCurrent }] = useState(() => {
    const isBlank = !opened;
    const kept = isBlank || opened.id ? keptPost(opened?.id).read() : undefined;
    return { kept, isCurrent: isBlank || isEqual(kept?.saved?.content, opened.content) };
  });
  const postId = opened?.id;
  useEffect(() => {
    if (!kept) return;
    keptPost(postId).forget();
    if (isCurrent) return;
    const state = { ...kept.state, postId: null, content: carriedContent(kept) };
    keepWork(keptPost().name, { ...kept, state, saved: null });
  }, [kept, isCurrent, postId]);
  return isCurrent ? kept : undefined;
}
