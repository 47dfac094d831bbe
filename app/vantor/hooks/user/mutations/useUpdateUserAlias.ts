import { setting } from 'app/vantor/client/queueLink';
import { UPDATE_USER_ALIAS } from 'app/vantor/gql/src/users/mutation/updateUserAlias';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Changes the handle that a member is mentioned by. */
export function useUpdateUserAlias({ userId }: { userId: number }) {
  const [updateUserAlias, state] = useAction(UPDATE_USER_ALIAS, ({ alias }: { alias: string }) => ({
    variables: { input: { userId, alias } },
    context: setting(`profile:${userId}`),
  }));
  return { updateUserAlias, ...state };
}
