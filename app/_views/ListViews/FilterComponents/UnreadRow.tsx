import { SpreadRow } from 'app/_components/SpreadRow';
import { MarkAllRead } from './MarkAllRead';
import type { MarkAllReadType } from './MarkAllReadType';
import { ShowUnread } from './ShowUnread';

interface UnreadRowProps {
  /** A number, or "99+". */
  unreadCount: number | string;
  showUnread: boolean;
  onUnreadChange: (checked: boolean) => void;
  type: MarkAllReadType;
  roomId?: string;
}

/** Shown while a list has unread items, or while the filter is on so that it can be turned off. */
export function UnreadRow({
  unreadCount,
  showUnread,
  onUnreadChange,
  type,
  roomId,
}: UnreadRowProps) {
  const hasUnread = unreadCount !== 0;
  if (!hasUnread && !showUnread) return null;
  return (
    <SpreadRow>
      <ShowUnread defaultValue={showUnread} onChange={onUnreadChange} />
      {hasUnread && <MarkAllRead type={type} roomId={roomId} />}
    </SpreadRow>
  );
}
