import { ADD_NEW_EMAIL } from 'app/vantor/gql/src/users/mutation/addNewEmail';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Adds an address, which starts unverified. */
export function useAddNewEmail({ userId }: { userId: number }) {
  const [addNewEmail, state] = useAction(ADD_NEW_EMAIL, (email: string) => ({
    variables: { input: { userId, email } },
  }));
  return { addNewEmail, ...state };
}
