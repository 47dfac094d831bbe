import { useApolloClient } from '@apollo/client/react';
import { deletion } from 'app/vantor/client/deletionLink';
import type { DeleteFormInput } from 'app/vantor/gql/generated/operations';
import { FORM_DETAILS_FIELDS } from 'app/vantor/gql/src/forms/fragments/formDetailsFields';
import { DELETE_FORM } from 'app/vantor/gql/src/forms/mutation/deleteForm';
import { GET_FORMS } from 'app/vantor/gql/src/forms/query/getForms';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Deletes a form that no folder uses. */
export function useDeleteForm() {
  const { cache } = useApolloClient();
  const [deleteForm, state] = useAction(DELETE_FORM, ({ name, formId }: DeleteFormInput) => ({
    variables: { input: { name, formId } },
    context: deletion(
      cache.readFragment({
        id: cache.identify({ __typename: 'Form', id: formId }),
        fragment: FORM_DETAILS_FIELDS,
      }),
    ),
    refetchQueries: [{ query: GET_FORMS }],
  }));
  return { deleteForm, ...state };
}
