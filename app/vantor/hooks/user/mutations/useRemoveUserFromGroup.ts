import { useApolloClient } from '@apollo/client/react';
import { setting } from 'app/vantor/client/queueLink';
import { REMOVE_USER_FROM_GROUP } from 'app/vantor/gql/src/users/mutation/removeUserFromGroup';
import { removeFromPages } from 'app/vantor/hooks/shared/removeFromPages';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { cachedGroups } from './cachedGroups';

/** Removes a member from a group: optimistically on a profile, after the response `fromGroups`. */
export function useRemoveUserFromGroup({ userId, groupId }: { userId: number; groupId: number }) {
  const { cache } = useApolloClient();
  const [removeUserFromGroup, state] = useAction(
    REMOVE_USER_FROM_GROUP,
    ({ fromGroups = false }: { fromGroups?: boolean } = {}) => {
      const member = fromGroups ? null : cachedGroups(cache, userId);
      return {
        variables: { input: { userId, groupId } },
        context: setting(`group:${groupId}`),
        optimisticResponse: member
          ? {
              removeUserFromGroup: {
                ...member,
                groups: member.groups.filter(({ id }) => id !== groupId),
              },
            }
          : undefined,
        update: (layer) =>
          removeFromPages(layer, {
            root: 'getGroupMembers',
            list: 'members',
            where: (input) => input.groupId === groupId,
            id: userId,
          }),
      };
    },
  );
  return { removeUserFromGroup, ...state };
}
