import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { useUnreadNotificationCounts } from 'app/vantor/hooks/notifications/UnreadNotificationsContext/NotificationsContext';
import { UnreadKey } from 'app/vantor/hooks/notifications/UnreadNotificationsContext/unreadCounts';
import { PostListType } from 'app/vantor/hooks/posts/query/postListRequest';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { roomLinkId } from 'app/vantor/hooks/shared/roomLinkId';
import type { MarkAllReadType } from './MarkAllReadType';
import { UnreadRow } from './UnreadRow';

interface UnreadControlsProps {
  onUnreadChange: (checked: boolean) => void;
  showUnread: boolean;
  roomId?: string;
  postListType: PostListType;
  markAllReadType: MarkAllReadType;
}

/** A post list's unread filter and "mark all read" button. Administrators can hide them. */
export function UnreadControls({
  postListType,
  markAllReadType,
  roomId = '',
  ...filter
}: UnreadControlsProps) {
  const key = postListType === PostListType.home ? UnreadKey.homeFeed : roomLinkId(parseId(roomId));
  const { unreadCount } = useUnreadNotificationCounts(key);
  return (
    <ShowHideWrapper id="unread-controls">
      <UnreadRow unreadCount={unreadCount} type={markAllReadType} roomId={roomId} {...filter} />
    </ShowHideWrapper>
  );
}
