import { SUBSCRIBE_TO_USER } from 'app/vantor/gql/src/users/mutation/subscribeToUser';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { followOptions } from './followOptions';

/** Follows a member. */
export function useSubscribeToUser({ userId }: { userId: number }) {
  const [subscribeToUser, state] = useAction(SUBSCRIBE_TO_USER, () => ({
    ...followOptions(userId),
    optimisticResponse: {
      subscribeToUser: { __typename: 'User' as const, id: userId, subscribed: true },
    },
  }));
  return { subscribeToUser, ...state };
}
