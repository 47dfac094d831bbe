import type { SearchEntityType } from '../generated/resolvers';
import type { Badge } from '../store/badges';
import type { Group } from '../store/groups';
import type { Member } from '../store/members';
import type { Room } from '../store/rooms';

/** A picker item of any kind: member, group, room and so on. */
export interface Entity {
  /** Unique across all kinds. */
  id: string;
  type: SearchEntityType;
  label: string;
  typeSpecificProps: Record<string, unknown>;
}

export function memberEntity({
  id,
  displayName,
  avatarSrc,
  alias,
  username,
  emails,
}: Member): Entity {
  const email = emails.find(({ primary }) => primary)?.address ?? null;
  return {
    id: `user-${id}`,
    type: 'user',
    label: displayName,
    typeSpecificProps: { id, displayName, avatarSrc, alias, username, email },
  };
}

export const groupEntity = ({ id, name }: Group): Entity => ({
  id: `group-${id}`,
  type: 'group',
  label: name,
  typeSpecificProps: { id, name },
});

export const roomEntity = ({ id, name, iconUrl, svgIcon }: Room): Entity => ({
  id: `room-${id}`,
  type: 'room',
  label: name,
  typeSpecificProps: { id, name, iconUrl, svgIcon },
});

export const badgeEntity = ({ id, name, iconUrl, svgIcon }: Badge): Entity => ({
  id: `badge-${id}`,
  type: 'badge',
  label: name,
  typeSpecificProps: { id, name, iconUrl, svgIcon },
});

export const hashtagEntity = (tag: string): Entity => ({
  id: `hashtag-${tag}`,
  type: 'hashtag',
  label: tag,
  typeSpecificProps: {},
});

export const altPostIdEntity = (altPostId: string): Entity => ({
  id: `altpostid-${altPostId}`,
  type: 'altPostId',
  label: altPostId,
  typeSpecificProps: { altPostId },
});
