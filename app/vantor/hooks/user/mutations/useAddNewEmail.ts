import { isSameText, lookUp } from 'app/vantor/client/creationLink';
import { ADD_NEW_EMAIL } from 'app/vantor/gql/src/users/mutation/addNewEmail';
import { GET_MEMBER_PROFILE } from 'app/vantor/gql/src/users/query/getMemberProfile';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Adds an address, which starts unverified. */
export function useAddNewEmail({ userId }: { userId: number }) {
  const [addNewEmail, state] = useAction(ADD_NEW_EMAIL, (email: string) => ({
    variables: { input: { userId, email } },
    context: lookUp({
      query: GET_MEMBER_PROFILE,
      variables: { userId },
      find: ({ getMemberProfile }) =>
        getMemberProfile.emails.filter(({ address }) => isSameText(address, email)),
      respond: (_, { getMemberProfile }) => getMemberProfile,
      staysOpen: true,
    }),
  }));
  return { addNewEmail, ...state };
}
