import { FailureBoundary } from 'app/_components/FailureBoundary';
import { useQueryParams } from 'app/_helpers/hooks/useQueryParams';
import { useUpdateSearchParams } from 'app/_helpers/hooks/useUpdateSearchParams';
import { useTranslate } from 'app/_translate';
import { usePreloadPost } from 'app/_views/PostViews/OpenPost';
import { useNotificationListHasBeenRead } from 'app/vantor/hooks/notifications/subscriptions/useNotificationListHasBeenRead';
import { useNotificationListHasNewPost } from 'app/vantor/hooks/notifications/subscriptions/useNotificationListHasNewPost';
import { usePostChanges } from 'app/vantor/hooks/posts/subscriptions/usePostChanges';
import { useState } from 'react';
import { ListContent } from '../ListContent';
import { NotificationList } from './NotificationList';
import { NotificationsUnreadControls } from './NotificationsUnreadControls';

/** The member's notifications, all of them or what is unread. */
export function Notifications() {
  const { update } = useUpdateSearchParams();
  const { unread } = useQueryParams();
  const [showOnlyUnread, setShowOnlyUnread] = useState(unread === '1');
  const { notificationListHasNewPost } = useNotificationListHasNewPost();
  const { notificationListHasBeenRead } = useNotificationListHasBeenRead();
  const changes = usePostChanges();
  const title = useTranslate({ id: 'notifications' });
  usePreloadPost();

  const changeUnread = (isOn: boolean) => {
    update({ key: 'unread', value: isOn ? '1' : '' });
    setShowOnlyUnread(isOn);
  };
  return (
    <FailureBoundary>
      <title>{title}</title>
      <ListContent>
        <NotificationsUnreadControls
          showOnlyUnread={showOnlyUnread}
          onUnreadChange={changeUnread}
        />
        <NotificationList
          showOnlyUnread={showOnlyUnread}
          shouldRefetch={notificationListHasNewPost + notificationListHasBeenRead + changes}
        />
      </ListContent>
    </FailureBoundary>
  );
}
