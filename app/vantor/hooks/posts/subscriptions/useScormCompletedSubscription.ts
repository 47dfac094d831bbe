import { useApolloClient } from '@apollo/client/react';
import { SCORM_COMPLETED } from 'app/vantor/gql/src/posts/subscription/scormCompleted';
import { useAppSettings } from 'lib/ui';
import { useCallback, useEffect, useRef } from 'react';

interface HeldPost {
  onCompleted: () => void;
  stop: () => void;
}

/** Tells of each registered post when its course is completed, for as long as the component is mounted. */
export function useScormCompletedSubscription() {
  const client = useApolloClient();
  const { quibp_id: appId } = useAppSettings();
  const held = useRef(new Map<number, HeldPost>());

  useEffect(() => {
    const posts = held.current;
    return () => {
      for (const { stop } of posts.values()) stop();
      posts.clear();
    };
  }, []);

  const registerPostId = useCallback(
    (postId: number | null | undefined, onCompleted: () => void) => {
      if (!postId) return;
      const known = held.current.get(postId);
      if (known) {
        known.onCompleted = onCompleted;
        return;
      }
      const events = client.subscribe({ query: SCORM_COMPLETED, variables: { appId, postId } });
      const subscription = events.subscribe(({ data }) => {
        if (data) held.current.get(postId)?.onCompleted();
      });
      held.current.set(postId, { onCompleted, stop: () => subscription.unsubscribe() });
    },
    [client, appId],
  );
  return { registerPostId };
}
