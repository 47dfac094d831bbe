import { setting } from 'app/vantor/client/queueLink';
import { DELETE_USER } from 'app/vantor/gql/src/users/mutation/deleteUser';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Deletes a member's account and ends its sessions. */
export function useDeleteUser(variables: { userId: number }) {
  const [deleteUser, state] = useAction(DELETE_USER, () => ({
    variables,
    context: setting(`account:${variables.userId}`),
  }));
  return { deleteUser, ...state };
}
