import { generateUnknownOption } from 'app/_components/FormElements/AutoComplete/entries';
import { SearchEntityType } from 'app/types';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import {
  getSearchUserEntity,
  getSearchUserGroupEntity,
} from 'app/vantor/hooks/search/searchEntities';

/** Picker entries for the saved members and groups, and for pasted text that matched neither. */
export function mentionEntries(savedValue: unknown): SearchEntity[] {
  if (!Array.isArray(savedValue)) return [];
  return savedValue.flatMap(({ user_id, alias, group_id, group_name, name }) => {
    if (user_id) return getSearchUserEntity({ id: user_id, alias });
    if (group_id) return getSearchUserGroupEntity({ id: group_id, name: group_name });
    return name ? generateUnknownOption(name) : [];
  });
}

function textOf({ type, label, typeSpecificProps }: SearchEntity) {
  if (type === SearchEntityType.user) return `users-${typeSpecificProps?.id}`;
  return type === SearchEntityType.group ? `groups-${typeSpecificProps?.id}` : label;
}

/** The format that the server expects, such as "users-5,groups-2,night shift". */
export const joinMentions = (entries: SearchEntity[]) => entries.map(textOf).join(',');
