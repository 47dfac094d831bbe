import { isSameText, lookUp } from 'app/vantor/client/creationLink';
import { CREATE_NEWSLETTER } from 'app/vantor/gql/src/newsletters/mutation/createNewsletter';
import { GET_ALL_NEWSLETTERS } from 'app/vantor/gql/src/newsletters/query/getAllNewsletters';
import { GET_ROOM_NEWSLETTERS } from 'app/vantor/gql/src/newsletters/query/getRoomNewsletters';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import type { NewsletterInput } from '../Newsletter';
import { updateLists } from './cachedNewsletters';

/** Creates a newsletter and refetches the list of all. */
export function useCreateNewsletter() {
  const { stringifyJSON } = useStringifyJSON();
  const [createNewsletter, state] = useAction(
    CREATE_NEWSLETTER,
    ({ settings, htmlBodyDesignTemplate, subjectText, roomIds }: NewsletterInput) => ({
      variables: {
        input: {
          settings: stringifyJSON(settings),
          htmlBodyDesignTemplate: stringifyJSON(htmlBodyDesignTemplate),
          subjectText,
          roomIds,
        },
      },
      context: lookUp({
        query: GET_ROOM_NEWSLETTERS,
        variables: { roomId: roomIds[0] ?? 0 },
        find: ({ getRoomNewsletters }) =>
          getRoomNewsletters.filter((one) => isSameText(one.subjectText, subjectText)),
      }),
      // Only where the list is shown: a room's owner may not read it.
      refetchQueries: [GET_ALL_NEWSLETTERS],
      update: (cache, { data }) => {
        if (data?.createNewsletter) updateLists(cache, data.createNewsletter);
      },
    }),
  );
  return { createNewsletter, ...state };
}
