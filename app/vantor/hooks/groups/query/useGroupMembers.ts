import { GET_GROUP_MEMBERS } from 'app/vantor/gql/src/groups/query/getGroupMembers';
import { useRevalidatedPages } from 'app/vantor/hooks/shared/useRevalidatedPages';

interface Options {
  groupId: number;
  searchValue?: string;
}

/** A group's members, paginated. */
export function useGroupMembers({ groupId, searchValue }: Options) {
  const { data, ...pager } = useRevalidatedPages(GET_GROUP_MEMBERS, {
    variables: { input: { groupId, searchValue } },
    root: 'getGroupMembers',
    list: 'members',
  });
  return { data: data?.members, ...pager };
}
