import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useCachedPost } from 'app/vantor/hooks/posts/query/useCachedPost';
import { useFetchPost } from 'app/vantor/hooks/posts/query/useFetchPost';
import { useReadPost } from 'app/vantor/hooks/posts/query/useReadPost';
import { usePostPublishedSubscription } from 'app/vantor/hooks/posts/subscriptions/usePostPublishedSubscription';
import { draftStatus } from './draftStatus';
import { PostMode } from './types';
import type { WrittenDraft } from './useServerDraft';

/** Follows what becomes of the composer's draft on the server, as through another device. */
export function useDraftStatus(written: WrittenDraft, now: () => WrittenDraft) {
  const postId = (written.mode === PostMode.add && written.state.postId) || null;
  usePostPublishedSubscription({ postId: postId ?? 0 });
  const cached = useCachedPost(postId);
  const readPost = useReadPost();
  const fetchPost = useFetchPost();

  const statusOf = (post: KnownPost) => draftStatus(post, now());
  const isOpen = (post: KnownPost) => ['open', 'scheduled'].includes(statusOf(post));
  function lastKnown() {
    const { state, saved } = now();
    return state.postId ? (readPost(state.postId) ?? saved) : null;
  }

  return {
    endedPost: cached && draftStatus(cached, written) === 'ended' ? cached : null,
    statusOf,
    isOpen,
    /** The draft, as long as it can be saved and published. */
    current() {
      const post = lastKnown();
      return post && isOpen(post) ? post : null;
    },
    isPublished() {
      const post = lastKnown();
      return post !== null && statusOf(post) === 'published';
    },
    /** Asks the server. It may have been published or deleted elsewhere while the socket was cut. */
    async fetchStatus() {
      const { postId } = now().state;
      const post = postId ? await fetchPost(postId) : null;
      return { post, status: post ? statusOf(post) : 'open' };
    },
  };
}
