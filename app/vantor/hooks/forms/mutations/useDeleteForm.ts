import type { DeleteFormInput } from 'app/vantor/gql/generated/operations';
import { DELETE_FORM } from 'app/vantor/gql/src/forms/mutation/deleteForm';
import { GET_FORMS } from 'app/vantor/gql/src/forms/query/getForms';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Deletes a form that no folder uses. */
export function useDeleteForm() {
  const [deleteForm, state] = useAction(DELETE_FORM, ({ name, formId }: DeleteFormInput) => ({
    variables: { input: { name, formId } },
    refetchQueries: [{ query: GET_FORMS }],
  }));
  return { deleteForm, ...state };
}
