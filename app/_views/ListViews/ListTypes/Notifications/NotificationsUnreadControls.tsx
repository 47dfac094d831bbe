import { UnreadKey, useUnreadNotificationCounts } from 'app/vantor/hooks/notifications';
import { MarkAllReadType } from '../../FilterComponents';
import { UnreadRow } from '../../FilterComponents/UnreadRow';

interface NotificationsUnreadControlsProps {
  onUnreadChange: (checked: boolean) => void;
  showOnlyUnread: boolean;
}

/** Filters the inbox to what is unread, or has all of it taken as read. */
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
