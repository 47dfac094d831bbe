import type { TypedDocumentNode } from '@apollo/client';
import { setting } from 'app/vantor/client/queueLink';
import type {
  FormFieldInput,
  UpdateFormInput,
  UpdateFormMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { UPDATE_FORM } from 'app/vantor/gql/src/forms/mutation/updateForm';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import type { Form } from '../query/Form';

/** The cache parses the fields' JSON settings. */
const MUTATION = UPDATE_FORM as TypedDocumentNode<
  { updateForm: Form },
  UpdateFormMutationVariables
>;

export type FormChanges = Omit<UpdateFormInput, 'formId'>;

/** Saves a form with all its fields. */
export function useUpdateForm({ formId }: { formId: number }) {
  const { stringifyJSON } = useStringifyJSON();
  const asInput = (field: FormFieldInput): FormFieldInput => ({
    ...field,
    options: stringifyJSON(field.options),
    label: stringifyJSON(field.label),
    values: stringifyJSON(field.values),
  });
  const [updateForm, state] = useAction(
    MUTATION,
    ({ name, description, type, options, fields }: FormChanges) => ({
      variables: {
        input: {
          formId,
          name,
          description,
          type,
          options: stringifyJSON(options),
          fields: fields?.map(asInput),
        },
      },
      context: setting(`form:${formId}`),
      // A room's pages and lists depend on the types of its forms.
      update: (cache) => {
        cache.evict({ id: 'ROOT_QUERY', fieldName: 'getRoom' });
      },
    }),
  );
  return { updateForm, ...state };
}
