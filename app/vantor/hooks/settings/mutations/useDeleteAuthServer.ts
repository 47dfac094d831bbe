import { deletion } from 'app/vantor/client/deletionLink';
import { DELETE_AUTH_SERVER } from 'app/vantor/gql/src/settings/mutation/deleteAuthServer';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Deletes an authentication server, which stays in the list as deleted. */
export function useDeleteAuthServer({ authServerId }: { authServerId: number }) {
  const [deleteAuthServer, state] = useAction(DELETE_AUTH_SERVER, () => ({
    variables: { authServerId },
    context: deletion({ __typename: 'AuthSetting', id: authServerId, deleted: true }),
  }));
  return { deleteAuthServer, ...state };
}
