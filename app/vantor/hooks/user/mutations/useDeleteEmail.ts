import { useApolloClient } from '@apollo/client/react';
import { deletion } from 'app/vantor/client/deletionLink';
import { setting } from 'app/vantor/client/queueLink';
import { DELETE_EMAIL } from 'app/vantor/gql/src/users/mutation/deleteEmail';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { cachedEmails, withoutAddress } from './optimisticEmails';

/** Removes an address. */
export function useDeleteEmail({ userId }: { userId: number }) {
  const { cache } = useApolloClient();
  const [deleteEmail, state] = useAction(DELETE_EMAIL, (email: string) => {
    const member = cachedEmails(cache, userId);
    const deleteEmail = member && withoutAddress(member, email);
    return {
      variables: { input: { userId, email } },
      context: { ...deletion(deleteEmail), ...setting(`emails:${userId}`) },
      optimisticResponse: deleteEmail ? { deleteEmail } : undefined,
    };
  });
  return { deleteEmail, ...state };
}
