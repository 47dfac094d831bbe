import { setting } from 'app/vantor/client/queueLink';
import { ENABLE_NEWSLETTER } from 'app/vantor/gql/src/newsletters/mutation/enableNewsletter';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { forgetSendings } from './cachedNewsletters';

/** Switches a newsletter on. */
export function useEnableNewsletter(variables: { newsletterId: number }) {
  const [enableNewsletter, state] = useAction(ENABLE_NEWSLETTER, () => ({
    variables,
    context: setting(`newsletter:${variables.newsletterId}`),
    update: (cache) => forgetSendings(cache, variables.newsletterId),
  }));
  return { enableNewsletter, ...state };
}
