import { Input } from 'app/_components/FormElements/Input';
import { useFormBuilderContext } from '../FormBuilderContext/FormBuilderContext';
import { FormOptionsSettings } from './FormOptionsSettings';
import { FormTypeSelect } from './FormTypeSelect';

/** The settings of the form itself. */
export function FormEditorInfo() {
  const context = useFormBuilderContext();
  if (!context) return null;
  const { formState, setFormState } = context;
  return (
    <>
      <Input
        label="Form name"
        value={formState.name}
        onChange={({ target }) => setFormState((form) => ({ ...form, name: target.value }))}
      />
      <Input
        label="Form description"
        value={formState.description ?? ''}
        onChange={({ target }) => setFormState((form) => ({ ...form, description: target.value }))}
      />
      {formState.type !== 'profile' && <FormTypeSelect />}
      <FormOptionsSettings />
    </>
  );
}
