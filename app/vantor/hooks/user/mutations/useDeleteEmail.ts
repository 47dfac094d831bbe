import { useApolloClient } from '@apollo/client/react';
import { DELETE_EMAIL } from 'app/vantor/gql/src/users/mutation/deleteEmail';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { cachedEmails, withoutAddress } from './optimisticEmails';

/** Removes an address. */
export function useDeleteEmail({ userId }: { userId: number }) {
  const { cache } = useApolloClient();
  const [deleteEmail, state] = useAction(DELETE_EMAIL, (email: string) => {
    const member = cachedEmails(cache, userId);
    return {
      variables: { input: { userId, email } },
      optimisticResponse: member ? { deleteEmail: withoutAddress(member, email) } : undefined,
    };
  });
  return { deleteEmail, ...state };
}
