import { useQuery } from '@apollo/client/react';
import { GET_GROUP_MEMBERS } from 'app/vantor/gql/src/groups/query/getGroupMembers';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';

interface Options {
  groupId: number;
  searchValue?: string;
}

/** A group's members, paginated. */
export function useGroupMembers({ groupId, searchValue }: Options) {
  const query = useQuery(GET_GROUP_MEMBERS, {
    variables: { input: { groupId, searchValue } },
    notifyOnNetworkStatusChange: true,
  });
  const { loading, error } = query;
  const { data, ...pager } = useCursorPager(query, { root: 'getGroupMembers', list: 'members' });
  return { loading, error, data: data?.members, ...pager };
}
