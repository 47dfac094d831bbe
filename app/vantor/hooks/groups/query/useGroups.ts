import { GET_GROUPS } from 'app/vantor/gql/src/groups/query/getGroups';
import { useRevalidatedPages } from 'app/vantor/hooks/shared/useRevalidatedPages';
import type { Group } from './Group';

export const GroupSortBy = {
  groupIdDesc: 'groupId:desc',
  groupIdAsc: 'groupId:asc',
  groupNameSortDesc: 'groupNameSort:desc',
  groupNameSortAsc: 'groupNameSort:asc',
} as const;
export type GroupSortBy = (typeof GroupSortBy)[keyof typeof GroupSortBy];

/** The list's filter. A group's own type says "userAttributes". */
export const GroupTypeFilter = {
  all: 'all',
  local: 'local',
  sync: 'sync',
  user_attributes: 'user_attributes',
  system: 'system',
} as const;
export type GroupTypeFilter = (typeof GroupTypeFilter)[keyof typeof GroupTypeFilter];

interface Options {
  searchValue?: string;
  sortBy?: GroupSortBy;
  groupTypes?: Exclude<GroupTypeFilter, 'all'>[];
}

/** The organisation's groups, paginated. */
export function useGroups({ searchValue = '', sortBy, groupTypes }: Options) {
  const { data, ...pager } = useRevalidatedPages(GET_GROUPS, {
    variables: {
      input: { searchValue, ...(sortBy && { sortBy }), ...(groupTypes && { groupTypes }) },
    },
    root: 'getGroups',
    list: 'groups',
  });
  return { data: data?.groups as Group[] | undefined, ...pager };
}
