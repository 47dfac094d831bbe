import { setting } from 'app/vantor/client/queueLink';
import { SET_USER_AS_INTERNAL } from 'app/vantor/gql/src/users/mutation/setUserAsInternal';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { updateFormFields } from './updateFormFields';

/** Marks a member as internal, and drops the profile field of external members. */
export function useSetUserAsInternal({ userId }: { userId: number }) {
  const [setUserAsInternal, state] = useAction(SET_USER_AS_INTERNAL, () => ({
    variables: { userId },
    context: setting(`account:${userId}`),
    optimisticResponse: {
      setUserAsInternal: { __typename: 'User' as const, id: userId, external: false },
    },
    update: (cache) => updateFormFields(cache, userId, ({ external_user: _, ...fields }) => fields),
  }));
  return { setUserAsInternal, ...state };
}
