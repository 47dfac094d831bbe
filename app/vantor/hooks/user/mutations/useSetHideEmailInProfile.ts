import { useApolloClient } from '@apollo/client/react';
import { setting } from 'app/vantor/client/queueLink';
import { SET_HIDE_EMAIL_IN_PROFILE } from 'app/vantor/gql/src/users/mutation/setHideEmailInProfile';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { cachedEmails, withHidden } from './optimisticEmails';

/** Hides an address from the profile. */
export function useSetHideEmailInProfile({ userId }: { userId: number }) {
  const { cache } = useApolloClient();
  const [setHideEmailInProfile, state] = useAction(SET_HIDE_EMAIL_IN_PROFILE, (email: string) => {
    const member = cachedEmails(cache, userId);
    return {
      variables: { input: { userId, email } },
      context: setting(`emails:${userId}`),
      optimisticResponse: member ? { setHideEmailInProfile: withHidden(member, email) } : undefined,
    };
  });
  return { setHideEmailInProfile, ...state };
}
