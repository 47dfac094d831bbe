import { useTranslate } from 'app/_translate';
import { setting } from 'app/vantor/client/queueLink';
import { SET_USER_AS_EXTERNAL } from 'app/vantor/gql/src/users/mutation/setUserAsExternal';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { updateFormFields } from './updateFormFields';

/** Marks a member as external, with the profile field that the server adds. */
export function useSetUserAsExternal({ userId }: { userId: number }) {
  const label = useTranslate({ id: 'profile_external_details' });
  const [setUserAsExternal, state] = useAction(SET_USER_AS_EXTERNAL, () => ({
    variables: { userId },
    context: setting(`account:${userId}`),
    optimisticResponse: {
      setUserAsExternal: { __typename: 'User' as const, id: userId, external: true },
    },
    update: (cache) =>
      updateFormFields(cache, userId, (fields) => ({
        external_user: { name: 'external_user', value: label },
        ...fields,
      })),
  }));
  return { setUserAsExternal, ...state };
}
