import { setting } from 'app/vantor/client/queueLink';
import { DELETE_SUPPRESSION_EMAIL_LIST } from 'app/vantor/gql/src/suppression/mutation/deleteSuppressionEmailList';
import { GET_SUPPRESSION_EMAIL_LIST } from 'app/vantor/gql/src/suppression/query/getSuppressionEmailList';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Lets an address get notifications again. The response replaces the cached list. */
export function useDeleteSuppressionEmailList() {
  const [deleteSuppression, state] = useAction(
    DELETE_SUPPRESSION_EMAIL_LIST,
    (emailId: number) => ({
      variables: { input: { emailId } },
      // Of two responses out of order, the first request's would bring the second address back.
      context: setting('suppressedEmails'),
      update(cache, { data }) {
        if (!data) return;
        const getSuppressionEmailList = data.deleteSuppressionEmailList;
        cache.writeQuery({ query: GET_SUPPRESSION_EMAIL_LIST, data: { getSuppressionEmailList } });
      },
    }),
  );
  return { deleteSuppression, ...state };
}
