import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { setting } from 'app/vantor/client/queueLink';
import { GET_GROUP_MEMBERS } from 'app/vantor/gql/src/groups/query/getGroupMembers';
import { ADD_USER_TO_GROUP } from 'app/vantor/gql/src/users/mutation/addUserToGroup';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { cachedGroups } from './cachedGroups';

interface GroupMember {
  id: number;
  displayName: string;
  alias: string;
  avatarSrc?: string | null;
}

function prependMember(cache: ApolloCache, groupId: number, user: GroupMember) {
  const { id, displayName, alias, avatarSrc = null } = user;
  const variables = { input: { groupId, searchValue: '' } };
  cache.updateQuery({ query: GET_GROUP_MEMBERS, variables }, (data) => {
    if (!data) return;
    const others = data.getGroupMembers.members.filter((member) => member.id !== id);
    const members = [{ __typename: 'User' as const, id, displayName, alias, avatarSrc }, ...others];
    return { getGroupMembers: { ...data.getGroupMembers, members } };
  });
}

/** Adds a member to a group. With `user`, they head the group's cached member list optimistically. */
export function useAddUserToGroup({ userId }: { userId: number }) {
  const { cache } = useApolloClient();
  const [addUserToGroup, state] = useAction(
    ADD_USER_TO_GROUP,
    (groupId: number, user?: GroupMember) => {
      const call = {
        variables: { input: { userId, groupId } },
        context: setting(`group:${groupId}`),
      };
      if (!user) return call;
      const member = cachedGroups(cache, userId) ?? {
        __typename: 'User' as const,
        id: userId,
        groups: [],
      };
      return {
        ...call,
        optimisticResponse: { addUserToGroup: member },
        update: (layer) => prependMember(layer, groupId, user),
      };
    },
  );
  return { addUserToGroup, ...state };
}
