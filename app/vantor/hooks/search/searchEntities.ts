import { SearchEntityType } from 'app/types';
import type { SearchEntity } from './SearchEntity';

const __typename = 'SearchEntity';

interface Named {
  id: number | string;
  name?: string | null;
}

interface FoundMember {
  id: number | string;
  displayName?: string | null;
  avatarSrc?: string | null;
  alias?: string | null;
}

interface FoundRoom extends Named {
  iconUrl?: string | null;
  svgIcon?: object | null;
}

export function getSearchUserEntity(member: FoundMember): SearchEntity {
  const { id, displayName, avatarSrc, alias } = member;
  return {
    __typename,
    id: `user-${id}`,
    type: SearchEntityType.user,
    label: displayName || (alias ? `@${alias}` : `userId: ${id}`),
    typeSpecificProps: { id, displayName, avatarSrc, alias: alias || 'User' },
  };
}

export function getSearchUserGroupEntity({ id, name }: Named): SearchEntity {
  const label = name || `Group: ${id}`;
  return {
    __typename,
    id: `group-${id}`,
    type: SearchEntityType.group,
    label,
    typeSpecificProps: { id, name: label },
  };
}

/** For mixed lists of members and groups. Returns undefined for any other type. */
export function getSearchUserOrUserGroupEntity(
  entry: FoundMember & Named & { type?: string | null },
): SearchEntity | undefined {
  if (entry.type === 'user') return getSearchUserEntity(entry);
  if (entry.type === 'group') return getSearchUserGroupEntity(entry);
  return undefined;
}

export const getSearchRoomEntity = ({
  id,
  name,
  iconUrl,
  svgIcon = null,
}: FoundRoom): SearchEntity => ({
  __typename,
  id: `room-${id}`,
  type: SearchEntityType.room,
  label: name ?? '',
  typeSpecificProps: { id, name, iconUrl, svgIcon },
});

export const getSearchPostEntity = ({ id, name }: Named): SearchEntity => ({
  __typename,
  id: `post-${id}`,
  type: SearchEntityType.post,
  label: name ?? '',
  typeSpecificProps: { id, title: name },
});

export const getSearchAltPostIdEntity = ({ altPostId }: { altPostId: string }): SearchEntity => ({
  __typename,
  id: `altpostid-${altPostId}`,
  type: SearchEntityType.altPostId,
  label: altPostId,
  typeSpecificProps: { altPostId },
});

export const getSearchDataEntity = (data: {
  name: string;
  value: string | number;
}): SearchEntity => ({
  __typename,
  id: `data-${data.value}`,
  type: SearchEntityType.data,
  label: data.name,
  typeSpecificProps: { name: data.name, value: data.value },
});

/** Of the type "unknown", as the name may be one that is still to be created. */
export const getSearchDataSetNameEntity = ({ id, name }: Named): SearchEntity => ({
  __typename,
  id: `dataSetName-${id}`,
  type: SearchEntityType.unknown,
  label: name ?? '',
  typeSpecificProps: { id },
});

export const getSearchHashtagEntity = ({ tag }: { tag: string }): SearchEntity => ({
  __typename,
  id: `hashtag-${tag}`,
  type: SearchEntityType.hashtag,
  label: tag,
  typeSpecificProps: {},
});

export const getSearchDropdownValueEntity = (text: string): SearchEntity => ({
  __typename,
  id: `unknown-${text}`,
  type: SearchEntityType.unknown,
  label: text,
  typeSpecificProps: {},
});

export const getSearchStringEntity = (text: string): SearchEntity => ({
  __typename,
  id: `data-${text}`,
  label: text,
  typeSpecificProps: {},
});
