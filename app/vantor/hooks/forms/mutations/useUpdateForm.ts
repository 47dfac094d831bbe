import type { TypedDocumentNode } from '@apollo/client';
import { lookUp } from 'app/vantor/client/creationLink';
import { setting } from 'app/vantor/client/queueLink';
import type {
  FormFieldInput,
  UpdateFormInput,
  UpdateFormMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { UPDATE_FORM } from 'app/vantor/gql/src/forms/mutation/updateForm';
import { GET_FORM } from 'app/vantor/gql/src/forms/query/getForm';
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
    ({ name, description, type, options, fields }: FormChanges) => {
      const newField = fields?.find(({ formFieldId }) => !formFieldId);
      return {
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
        // The server would replace it, with what has been written in it since.
        context: newField
          ? {
              ...lookUp({
                query: GET_FORM,
                variables: { formId },
                find: ({ getForm }) => getForm.fields.filter(({ name }) => name === newField.name),
                respond: (_, { getForm }) => getForm,
                staysOpen: true,
              }),
              // The builder outlives a cancelled edit.
              form: newField.name,
            }
          : setting(`form:${formId}`),
        // A room's pages and lists depend on the types of its forms.
        update: (cache) => {
          cache.evict({ id: 'ROOT_QUERY', fieldName: 'getRoom' });
        },
      };
    },
  );
  return { updateForm, ...state };
}
