import { keptPostIds } from 'app/_components/Post/PostContext/keptPost';
import { afterFirstList } from 'app/_helpers/firstList';
import { lazyOptional } from 'app/_helpers/lazy';
import { useInitializePushNotifications } from 'app/native/notifications/useInitializePushNotifications';
import { useNotifyBrowser } from 'app/native/notifications/useNotifyBrowser';
import { Suspense, useEffect, useState } from 'react';
import { useNotifyUserSubscription } from '../vantor/hooks/notifications/subscriptions/useNotifyUserSubscription';

const RescuedEdits = lazyOptional(() => import('app/_components/Post/PostContext/RescuedEdits'));

/**
 * Sets up notifications: push in the phone app, a live subscription in the browser. Also says what
 * has become of posts that the member was editing when their last session ended.
 */
export function AppNotifications() {
  const { notifyBrowser } = useNotifyBrowser();
  useInitializePushNotifications();
  useNotifyUserSubscription(notifyBrowser);
  const [hasKeptPosts, setHasKeptPosts] = useState(false);
  useEffect(() => {
    void afterFirstList().then(() => setHasKeptPosts(keptPostIds().length > 0));
  }, []);
  return (
    hasKeptPosts && (
      <Suspense>
        <RescuedEdits />
      </Suspense>
    )
  );
}
