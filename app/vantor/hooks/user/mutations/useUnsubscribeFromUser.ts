import { UNSUBSCRIBE_FROM_USER } from 'app/vantor/gql/src/users/mutation/unsubscribeFromUser';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { followOptions } from './followOptions';

/** Stops following a member. */
export function useUnsubscribeFromUser({ userId }: { userId: number }) {
  const [unsubscribeFromUser, state] = useAction(UNSUBSCRIBE_FROM_USER, () => ({
    ...followOptions(userId),
    optimisticResponse: {
      unsubscribeFromUser: { __typename: 'User' as const, id: userId, subscribed: false },
    },
  }));
  return { unsubscribeFromUser, ...state };
}
