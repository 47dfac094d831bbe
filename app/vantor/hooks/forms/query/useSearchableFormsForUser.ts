import { useApolloClient } from '@apollo/client/react';
import { GET_FORM_CHOICES } from 'app/vantor/gql/src/forms/query/getFormChoices';
import { GET_SEARCHABLE_FORMS_FOR_USER } from 'app/vantor/gql/src/forms/query/getSearchableFormsForUser';
import { refreshQuery } from 'app/vantor/hooks/shared/refreshQuery';
import { useQuery } from 'app/vantor/polyfill/useQuery';

/**
 * The forms that the signed-in member may search. No event tells of new ones, so `refresh` asks for
 * them and for all forms' names.
 */
export function useSearchableFormsForUser() {
  const client = useApolloClient();
  const { loading, error, data } = useQuery(GET_SEARCHABLE_FORMS_FOR_USER);
  const refresh = () => {
    void refreshQuery(client, GET_FORM_CHOICES);
    void refreshQuery(client, GET_SEARCHABLE_FORMS_FOR_USER);
  };
  return { loading, error, data: data?.getSearchableFormsForUser, refresh };
}
