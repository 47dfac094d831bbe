import { GET_SEARCHABLE_FORMS_FOR_USER } from 'app/vantor/gql/src/forms/query/getSearchableFormsForUser';
import { useQuery } from 'app/vantor/polyfill/useQuery';

/** The forms that the signed-in member may search. */
export function useSearchableFormsForUser() {
  const { loading, error, data } = useQuery(GET_SEARCHABLE_FORMS_FOR_USER);
  return { loading, error, data: data?.getSearchableFormsForUser };
}
