import { setting } from 'app/vantor/client/queueLink';
import type { CopyUserPermissionsInput } from 'app/vantor/gql/generated/operations';
import { COPY_USER_PERMISSIONS } from 'app/vantor/gql/src/users/mutation/copyUserPermissions';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Gives a member another's role, groups and rooms. */
export function useCopyUserPermissions() {
  const [copyUserPermissions, state] = useAction(
    COPY_USER_PERMISSIONS,
    (input: CopyUserPermissionsInput) => ({
      variables: { input },
      context: setting(`account:${input.toUserId}`),
      update: (cache) => {
        const args = { userId: input.toUserId };
        cache.evict({ id: 'ROOT_QUERY', fieldName: 'getMemberProfile', args });
      },
    }),
  );
  return { copyUserPermissions, ...state };
}
