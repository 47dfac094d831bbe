import { screen } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import type { Form, FormField } from 'app/vantor/hooks/forms/query/Form';
import { expect, test, vi } from 'vitest';
import { FormBuilderContextProvider } from '../FormBuilderContext/FormBuilderContext';
import { FormPreview } from './FormPreview';

test('a field that fails to render leaves the others standing', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const field = (id: number, label: unknown) => ({ id, name: `f${id}`, type: 'input', label });
  const fields = [field(1, { input: 'Size' }), field(2, null), field(3, { input: 'Colour' })];
  await renderAs(
    'ada',
    <FormBuilderContextProvider
      form={{ id: 1, options: {}, fields: fields as FormField[] } as Form}
    >
      <FormPreview />
    </FormBuilderContextProvider>,
  );
  await screen.findByRole('textbox', { name: 'Size' });
  expect(screen.getByRole('textbox', { name: 'Colour' })).toBeTruthy();
  expect(screen.getAllByRole('alert')).toHaveLength(1);
});
