import { LiveProfileIcon } from 'app/_components/elements/LiveProfileIcon';
import { type AvatarUser, UserAvatar } from 'app/_components/elements/UserAvatar';
import { useFollowLink } from 'app/_components/Modals/useFollowLink';
import { useHistory } from 'app/_helpers/history';
import { useTranslate } from 'app/_translate';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { ListItem } from 'app/navigation/SplitPane/ListItem';
import { useIsRoomAdmin } from 'app/vantor/hooks/rooms/query/useIsRoomAdmin';
import { parseOptionalId } from 'app/vantor/hooks/shared/parseId';
import { memo } from 'react';
import { RowTitle } from '../Base/RowTitle';
import { UserBase } from '../Base/UserBase';
import { Actions } from './Actions';
import { Badge } from './Badge';
import { badgeOf, type ListedMember, memberPath } from './memberRules';

interface UserItemProps extends ListedMember, Pick<AvatarUser, 'badges'> {
  /** Defaults to the room in the URL. */
  roomId?: string | number;
  clickable?: boolean;
  showOnlinePresence?: boolean;
}

const AVATAR_SIZE = 64;

/** A member in a list. In a room, its owners and administrators also get a menu. */
export const UserItem = memo(function UserItem({
  roomId: givenRoomId,
  clickable = true,
  showOnlinePresence = false,
  ...user
}: UserItemProps) {
  const { location } = useHistory();
  const params = useRouteParams();
  const followLink = useFollowLink();
  const roomId = parseOptionalId(givenRoomId ?? params.roomId) ?? 0;
  const isAdmin = useIsRoomAdmin({ roomId });
  const sectionLabel = useTranslate({ id: 'profile' });

  const selected = parseOptionalId(params.userId) === user.id;
  const href = memberPath(user.id, location.pathname, roomId);
  const Avatar = showOnlinePresence ? LiveProfileIcon : UserAvatar;
  return (
    <ListItem
      data-member-row
      clickable={clickable}
      selected={selected}
      onClick={() => followLink(href)}
    >
      <UserBase
        userAvatar={<Avatar user={user} size={AVATAR_SIZE} />}
        sectionLabel={sectionLabel}
        title={
          <RowTitle href={href} clickable={clickable} selected={selected}>
            {user.displayName || user.alias}
          </RowTitle>
        }
        email={user.email?.replaceAll(',', ', ')}
        badge={<Badge badge={badgeOf(user)} />}
        selected={selected}
        extraActions={roomId > 0 && isAdmin && <Actions user={user} roomId={roomId} />}
      />
    </ListItem>
  );
});
