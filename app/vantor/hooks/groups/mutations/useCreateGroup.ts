import type { CreateGroupInput } from 'app/vantor/gql/generated/operations';
import { CREATE_GROUP } from 'app/vantor/gql/src/groups/mutation/createGroup';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Creates a group. Open lists refetch on the "groupUpdated" event. */
export function useCreateGroup() {
  const [createGroup, state] = useAction(CREATE_GROUP, (input: CreateGroupInput) => ({
    variables: { input },
  }));
  return { createGroup, ...state };
}
