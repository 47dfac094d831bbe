import { MarkAllReadType } from 'app/_views/ListViews/FilterComponents/MarkAllReadType';
import { useUnreadNotificationCounts } from 'app/vantor/hooks/notifications/UnreadNotificationsContext/NotificationsContext';
import { UnreadKey } from 'app/vantor/hooks/notifications/UnreadNotificationsContext/unreadCounts';
import { UnreadRow } from '../../FilterComponents/UnreadRow';

interface NotificationsUnreadControlsProps {
  onUnreadChange: (checked: boolean) => void;
  showOnlyUnread: boolean;
}

/** The inbox's unread filter and "mark all read" button. */
export function NotificationsUnreadControls({
  onUnreadChange,
  showOnlyUnread,
}: NotificationsUnreadControlsProps) {
  const { unreadCount } = useUnreadNotificationCounts(UnreadKey.inbox);
  return (
    <UnreadRow
      type={MarkAllReadType.notifications}
      unreadCount={unreadCount}
      showUnread={showOnlyUnread}
      onUnreadChange={onUnreadChange}
    />
  );
}
