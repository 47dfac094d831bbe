import { routes } from 'app/navigation/routes';
import { generatePath } from 'react-router-dom';

/** A member as rows read it. Lists and search results each provide a part. */
export interface ListedMember {
  id: number;
  displayName?: string | null;
  alias?: string | null;
  avatarSrc?: string | null;
  email?: string | null;
  external?: boolean | null;
  disabled?: boolean | null;
  isRoomAdmin?: boolean | null;
  groups?: readonly { id: number }[];
}

export type MemberBadge = 'Disabled' | 'Owner' | 'External' | '';

export function badgeOf({ disabled, isRoomAdmin, external }: ListedMember): MemberBadge {
  if (disabled) return 'Disabled';
  if (isRoomAdmin) return 'Owner';
  return external ? 'External' : '';
}

/** A member opens beside the list in a room and in search, and as a profile elsewhere. */
export function memberPath(id: number, pathname: string, roomId?: string | number) {
  const userId = String(id);
  if (!pathname.includes('/chat')) {
    if (pathname.startsWith('/rooms') && roomId) {
      return generatePath(routes.roomMember, { roomId: String(roomId), userId });
    }
    if (pathname.startsWith('/search')) return generatePath(routes.searchMember, { userId });
  }
  return generatePath(routes.profile, { userId });
}

/** Which of a member's roles in a room come from one of the groups linked to it. */
export function groupRoles(
  { groups = [] }: ListedMember,
  roomId: number,
  linked: readonly { id: number; ownerRooms: readonly number[] }[] = [],
) {
  const own = linked.filter((group) => groups.some(({ id }) => id === group.id));
  return {
    isInRoomGroup: own.length > 0,
    isInOwnerGroup: own.some(({ ownerRooms }) => ownerRooms.includes(roomId)),
  };
}
