import { useApolloClient } from '@apollo/client/react';
import { setting } from 'app/vantor/client/queueLink';
import { MAKE_EMAIL_PRIMARY } from 'app/vantor/gql/src/users/mutation/makeEmailPrimary';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { cachedEmails, withPrimary } from './optimisticEmails';

/** Chooses the address that receives notifications. */
export function useMakeEmailPrimary({ userId }: { userId: number }) {
  const { cache } = useApolloClient();
  const [makeEmailPrimary, state] = useAction(MAKE_EMAIL_PRIMARY, (email: string) => {
    const member = cachedEmails(cache, userId);
    return {
      variables: { input: { userId, email } },
      context: setting(`emails:${userId}`),
      optimisticResponse: member ? { makeEmailPrimary: withPrimary(member, email) } : undefined,
    };
  });
  return { makeEmailPrimary, ...state };
}
