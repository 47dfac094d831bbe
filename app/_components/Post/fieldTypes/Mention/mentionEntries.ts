import { SearchEntityType } from 'app/types';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import {
  getSearchUserEntity,
  getSearchUserGroupEntity,
} from 'app/vantor/hooks/search/searchEntities';

/** Picker entries for the saved members and groups. Other records are skipped. */
export function mentionEntries(savedValue: unknown): SearchEntity[] {
  if (!Array.isArray(savedValue)) return [];
  return savedValue.flatMap(({ user_id, alias, group_id, group_name }) => {
    if (user_id) return getSearchUserEntity({ id: user_id, alias });
    return group_id ? getSearchUserGroupEntity({ id: group_id, name: group_name }) : [];
  });
}

function textOf({ type, label, typeSpecificProps }: SearchEntity) {
  if (type === SearchEntityType.user) return `users-${typeSpecificProps?.id}`;
  return type === SearchEntityType.group ? `groups-${typeSpecificProps?.id}` : label;
}

/** The format that the server expects, such as "users-5,groups-2,night shift". */
export const joinMentions = (entries: SearchEntity[]) => entries.map(textOf).join(',');
