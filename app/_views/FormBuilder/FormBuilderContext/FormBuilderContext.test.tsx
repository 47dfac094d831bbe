import { signInAs } from 'app/testing/renderAs';
import { UPDATE_FORM } from 'app/vantor/gql/src/forms/mutation/updateForm';
import { GET_FORM } from 'app/vantor/gql/src/forms/query/getForm';
import { GET_FORMS } from 'app/vantor/gql/src/forms/query/getForms';
import type { Form } from 'app/vantor/hooks/forms/query/Form';
import { expect, test } from 'vitest';
import { formChanges, readForm } from './editedForm';

test('saving a form unchanged changes nothing', async () => {
  const { client } = await signInAs('ada');
  const { data } = await client.query({ query: GET_FORMS });
  const forms = data?.getForms as Form[];
  expect(forms.length).toBeGreaterThan(10);
  for (const form of forms) {
    const input = { formId: form.id, ...formChanges(readForm(form)) };
    await client.mutate({ mutation: UPDATE_FORM, variables: { input } });
    const reloaded = await client.query({
      query: GET_FORM,
      variables: { formId: form.id },
      fetchPolicy: 'network-only',
    });
    const saved = reloaded.data?.getForm as Form;
    expect(JSON.stringify(readForm(saved), null, 1)).toBe(JSON.stringify(readForm(form), null, 1));
  }
});
