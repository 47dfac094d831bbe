import { setting } from 'app/vantor/client/queueLink';
import type { UpdateGroupInput } from 'app/vantor/gql/generated/operations';
import { UPDATE_GROUP } from 'app/vantor/gql/src/groups/mutation/updateGroup';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Saves a group. Open lists refetch on the "groupUpdated" event. */
export function useUpdateGroup() {
  const [updateGroup, state] = useAction(UPDATE_GROUP, (input: UpdateGroupInput) => ({
    variables: { input },
    context: setting(`group:${input.groupId}`),
  }));
  return { updateGroup, ...state };
}
