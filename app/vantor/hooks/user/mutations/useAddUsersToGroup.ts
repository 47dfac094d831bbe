import { setting } from 'app/vantor/client/queueLink';
import { ADD_USERS_TO_GROUP } from 'app/vantor/gql/src/users/mutation/addUsersToGroup';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Adds several members to a group. Cached member lists stay as they are. */
export function useAddUsersToGroup() {
  const [addUsersToGroup, state] = useAction(
    ADD_USERS_TO_GROUP,
    (groupId: number, userIds: number[]) => ({
      variables: { input: { userIds, groupId } },
      context: { ...setting(`group:${groupId}`), ignoresAnswer: true },
    }),
  );
  return { addUsersToGroup, ...state };
}
