import { setting } from 'app/vantor/client/queueLink';
import { UPDATE_NEWSLETTER } from 'app/vantor/gql/src/newsletters/mutation/updateNewsletter';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import type { NewsletterInput } from '../Newsletter';
import { forgetSendings, updateLists } from './cachedNewsletters';

/** Saves every field of a newsletter. */
export function useUpdateNewsletter({ newsletterId }: { newsletterId: number }) {
  const { stringifyJSON } = useStringifyJSON();
  const [updateNewsletter, state] = useAction(
    UPDATE_NEWSLETTER,
    ({ settings, htmlBodyDesignTemplate, subjectText, roomIds }: NewsletterInput) => ({
      variables: {
        input: {
          newsletterId,
          settings: stringifyJSON(settings),
          htmlBodyDesignTemplate: stringifyJSON(htmlBodyDesignTemplate),
          subjectText,
          roomIds,
        },
      },
      context: setting(`newsletter:${newsletterId}`),
      update: (cache, { data }) => {
        if (data?.updateNewsletter) updateLists(cache, data.updateNewsletter);
        forgetSendings(cache, newsletterId);
      },
    }),
  );
  return { updateNewsletter, ...state };
}
