import { useApolloClient } from '@apollo/client/react';
import { setting } from 'app/vantor/client/queueLink';
import { SET_SHOW_EMAIL_IN_PROFILE } from 'app/vantor/gql/src/users/mutation/setShowEmailInProfile';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { cachedEmails, withShown } from './optimisticEmails';

/** Shows an address on the profile. */
export function useSetShowEmailInProfile({ userId }: { userId: number }) {
  const { cache } = useApolloClient();
  const [setShowEmailInProfile, state] = useAction(SET_SHOW_EMAIL_IN_PROFILE, (email: string) => {
    const member = cachedEmails(cache, userId);
    return {
      variables: { input: { userId, email } },
      context: setting(`emails:${userId}`),
      optimisticResponse: member ? { setShowEmailInProfile: withShown(member, email) } : undefined,
    };
  });
  return { setShowEmailInProfile, ...state };
}
