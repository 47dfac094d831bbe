import type { PostComment } from './commentTree';

type Listener = (postId: number, comments: PostComment[]) => void;

const listeners = new Set<Listener>();

/** Hands translated comments to the open threads, which don't read from the cache. */
export function announceTranslation(postId: number, comments: PostComment[]) {
  for (const listener of listeners) listener(postId, comments);
}

export function onTranslation(postId: number, show: (comments: PostComment[]) => void) {
  const listener: Listener = (id, comments) => id === postId && show(comments);
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
