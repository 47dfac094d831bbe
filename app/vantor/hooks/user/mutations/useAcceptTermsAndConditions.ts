import { setting } from 'app/vantor/client/queueLink';
import { ACCEPT_TERMS_AND_CONDITIONS } from 'app/vantor/gql/src/users/mutation/acceptTermsAndConditions';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Accepts the organisation's terms for the signed-in member. */
export function useAcceptTermsAndConditions() {
  const [acceptTermsAndConditions, state] = useAction(ACCEPT_TERMS_AND_CONDITIONS, () => ({
    variables: {},
    context: setting('terms'),
  }));
  return { acceptTermsAndConditions, ...state };
}
