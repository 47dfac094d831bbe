import { useApolloClient } from '@apollo/client/react';
import { SCORM_COMPLETED } from 'app/vantor/gql/src/posts/subscription/scormCompleted';
import { useAppSettings } from 'lib/ui';
import { useCallback, useEffect, useRef } from 'react';
import { useRefetchOpenItems } from '../PostListRefetchContext/useRefetchOpenItems';

interface RegisteredPost {
  onCompleted: () => void;
  stop: () => void;
}

/** Calls each registered post's callback when its course is completed, while mounted. */
export function useScormCompletedSubscription() {
  const client = useApolloClient();
  const { quibp_id: appId } = useAppSettings();
  const refetchOpenItems = useRefetchOpenItems();
  const registered = useRef(new Map<number, RegisteredPost>());

  useEffect(() => {
    const posts = registered.current;
    return () => {
      for (const { stop } of posts.values()) stop();
      posts.clear();
    };
  }, []);

  const registerPostId = useCallback(
    (postId: number | null | undefined, onCompleted: () => void) => {
      if (!postId) return;
      const known = registered.current.get(postId);
      if (known) {
        known.onCompleted = onCompleted;
        return;
      }
      const events = client.subscribe({ query: SCORM_COMPLETED, variables: { appId, postId } });
      const subscription = events.subscribe(({ data }) => {
        if (!data) return;
        registered.current.get(postId)?.onCompleted();
        refetchOpenItems();
      });
      registered.current.set(postId, { onCompleted, stop: () => subscription.unsubscribe() });
    },
    [client, appId, refetchOpenItems],
  );
  return { registerPostId };
}
