import { afterFirstList } from 'app/_helpers/firstList';
import { lazyOptional } from 'app/_helpers/lazy';
import { keptNames } from 'app/_helpers/unsavedWork/keptWork';
import { useInitializePushNotifications } from 'app/native/notifications/useInitializePushNotifications';
import { useNotifyBrowser } from 'app/native/notifications/useNotifyBrowser';
import { Suspense, useEffect, useState } from 'react';
import { useNotifyUserSubscription } from '../vantor/hooks/notifications/subscriptions/useNotifyUserSubscription';

const RescuedEdits = lazyOptional(() => import('app/_views/PostViews/RescuedEdits'));

/**
 * Sets up notifications: push in the phone app, a live subscription in the browser. Also says what
 * has become of posts that the member was writing on when their last session ended.
 */
export function AppNotifications() {
  const { notifyBrowser } = useNotifyBrowser();
  useInitializePushNotifications();
  useNotifyUserSubscription(notifyBrowser);
  const [hasKeptWork, setHasKeptWork] = useState(false);
  useEffect(() => {
    void afterFirstList().then(() => setHasKeptWork(keptNames().length > 0));
  }, []);
  return (
    hasKeptWork && (
      <Suspense>
        <RescuedEdits />
      </Suspense>
    )
  );
}
