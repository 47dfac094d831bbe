import { setting } from 'app/vantor/client/queueLink';
import { RESET_CLIENT_TUTORIALS } from 'app/vantor/gql/src/users/mutation/resetClientTutorials';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Lets a member see every tutorial again. */
export function useResetClientTutorials(variables: { userId: number }) {
  const [resetClientTutorials, state] = useAction(RESET_CLIENT_TUTORIALS, () => ({
    variables,
    context: setting(`clientSettings:${variables.userId}`),
  }));
  return { resetClientTutorials, ...state };
}
