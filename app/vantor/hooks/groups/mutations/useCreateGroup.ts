import { isNamed, lookUp } from 'app/vantor/client/creationLink';
import type { CreateGroupInput } from 'app/vantor/gql/generated/operations';
import { CREATE_GROUP } from 'app/vantor/gql/src/groups/mutation/createGroup';
import { GET_GROUPS } from 'app/vantor/gql/src/groups/query/getGroups';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Creates a group. Open lists refetch on the "groupUpdated" event. */
export function useCreateGroup() {
  const [createGroup, state] = useAction(CREATE_GROUP, (input: CreateGroupInput) => ({
    variables: { input },
    context: lookUp({
      query: GET_GROUPS,
      variables: { input: { searchValue: input.name } },
      find: ({ getGroups }) => getGroups.groups.filter(isNamed(input.name)),
    }),
  }));
  return { createGroup, ...state };
}
