import { GET_FORM_WITH_FOLDERS } from 'app/vantor/gql/src/forms/query/getFormWithFolders';
import { useQuery } from 'app/vantor/polyfill/useQuery';

/** A form and the folders that use it. Asks the server, since folders come and go elsewhere. */
export function useFormWithFolders({ formId }: { formId: number }) {
  const { loading, error, data, refetch } = useQuery(GET_FORM_WITH_FOLDERS, {
    variables: { formId, getFolders: true },
    fetchPolicy: 'network-only',
  });
  return { loading, error, data: data?.getForm, refetch };
}
