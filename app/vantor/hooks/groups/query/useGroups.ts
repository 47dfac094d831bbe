import { useQuery } from '@apollo/client/react';
import { GET_GROUPS } from 'app/vantor/gql/src/groups/query/getGroups';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';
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
  const query = useQuery(GET_GROUPS, {
    variables: {
      input: { searchValue, ...(sortBy && { sortBy }), ...(groupTypes && { groupTypes }) },
    },
    notifyOnNetworkStatusChange: true,
  });
  const { loading, error } = query;
  const { data, ...pager } = useCursorPager(query, { root: 'getGroups', list: 'groups' });
  return { loading, error, data: data?.groups as Group[] | undefined, ...pager };
}
