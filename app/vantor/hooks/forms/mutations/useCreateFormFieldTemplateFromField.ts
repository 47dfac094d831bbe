import { lookUp } from 'app/vantor/client/creationLink';
import { CREATE_FORM_FIELD_TEMPLATE_FROM_FIELD } from 'app/vantor/gql/src/forms/mutation/createFormFieldTemplateFromField';
import { searchForNamed } from 'app/vantor/hooks/search/searchForNamed';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Makes a stored field reusable in other forms. */
export function useCreateFormFieldTemplateFromField({ formFieldId }: { formFieldId: number }) {
  const [crateFormFieldTemplateFromField, state] = useAction(
    CREATE_FORM_FIELD_TEMPLATE_FROM_FIELD,
    ({ name, description }: { name: string; description: string }) => ({
      variables: { input: { formFieldId, name, description } },
      context: lookUp({ ...searchForNamed('formFieldTemplate', name), respond: () => true }),
    }),
  );
  return { crateFormFieldTemplateFromField, ...state };
}
