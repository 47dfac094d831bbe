import { setting } from 'app/vantor/client/queueLink';
import { VALIDATE_USER_EMAIL_ADDRESS } from 'app/vantor/gql/src/users/mutation/validateUserEmailAddress';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Marks an address as verified without its mailed link. */
export function useValidateUserEmailAddress() {
  const [validateUserEmailAddress, state] = useAction(
    VALIDATE_USER_EMAIL_ADDRESS,
    ({ emailId }: { emailId: number }) => ({
      variables: { emailId },
      context: setting(`email:${emailId}`),
      update: (cache, { data }) => {
        if (!data?.validateUserEmailAddress) return;
        cache.modify({
          id: cache.identify({ __typename: 'Email', id: emailId }),
          fields: { valid: () => true },
        });
      },
    }),
  );
  return { validateUserEmailAddress, ...state };
}
