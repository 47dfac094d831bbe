import { Input } from 'app/_components/FormElements/Input';
import { useFormSettings, useSetFormState } from '../FormBuilderContext/FormBuilderContext';
import { FormOptionsSettings } from './FormOptionsSettings';
import { FormTypeSelect } from './FormTypeSelect';

/** The settings of the form itself. */
export function FormEditorInfo() {
  const settings = useFormSettings();
  const setFormState = useSetFormState();
  if (!settings) return null;
  return (
    <>
      <Input
        label="Form name"
        value={settings.name}
        onChange={({ target }) => setFormState((form) => ({ ...form, name: target.value }))}
      />
      <Input
        label="Form description"
        value={settings.description ?? ''}
        onChange={({ target }) => setFormState((form) => ({ ...form, description: target.value }))}
      />
      {settings.type !== 'profile' && <FormTypeSelect />}
      <FormOptionsSettings />
    </>
  );
}
