import { setting } from 'app/vantor/client/queueLink';
import { DISABLE_NEWSLETTER } from 'app/vantor/gql/src/newsletters/mutation/disableNewsletter';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { forgetSendings } from './cachedNewsletters';

/** Switches a newsletter off. */
export function useDisableNewsletter(variables: { newsletterId: number }) {
  const [disableNewsletter, state] = useAction(DISABLE_NEWSLETTER, () => ({
    variables,
    context: setting(`newsletter:${variables.newsletterId}`),
    update: (cache) => forgetSendings(cache, variables.newsletterId),
  }));
  return { disableNewsletter, ...state };
}
