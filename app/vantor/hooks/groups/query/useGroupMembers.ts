import { useFragment } from '@apollo/client/react';
import { GROUP_FIELDS } from 'app/vantor/gql/src/groups/fragments/groupFields';
import { GET_GROUP_MEMBERS } from 'app/vantor/gql/src/groups/query/getGroupMembers';
import { useRevalidatedPages } from 'app/vantor/hooks/shared/useRevalidatedPages';

interface Options {
  groupId: number;
  searchValue?: string;
}

/** A group's members, paginated, and how many there are. */
export function useGroupMembers({ groupId, searchValue }: Options) {
  const { data, ...pager } = useRevalidatedPages(GET_GROUP_MEMBERS, {
    variables: { input: { groupId, searchValue } },
    root: 'getGroupMembers',
    list: 'members',
  });
  const { data: group } = useFragment({
    fragment: GROUP_FIELDS,
    from: { __typename: 'Group', id: groupId },
  });
  const loaded = data?.members.length ?? 0;
  // The loaded pages say nothing about the others.
  const total = pager.hasMore && !searchValue ? (group.memberCount ?? loaded) : loaded;
  return { data: data?.members, total, ...pager };
}
