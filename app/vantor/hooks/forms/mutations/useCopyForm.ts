import { isNamed, lookUp } from 'app/vantor/client/creationLink';
import type { CopyFormInput } from 'app/vantor/gql/generated/operations';
import { COPY_FORM } from 'app/vantor/gql/src/forms/mutation/copyForm';
import { GET_FORMS } from 'app/vantor/gql/src/forms/query/getForms';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Copies a form, with all its fields, under a new name. */
export function useCopyForm() {
  const [copyForm, state] = useAction(COPY_FORM, ({ name, formId }: CopyFormInput) => ({
    variables: { input: { name, formId } },
    context: lookUp({
      query: GET_FORMS,
      variables: {},
      find: ({ getForms }) => getForms.filter(isNamed(name)),
    }),
    refetchQueries: [{ query: GET_FORMS }],
  }));
  return { copyForm, ...state };
}
