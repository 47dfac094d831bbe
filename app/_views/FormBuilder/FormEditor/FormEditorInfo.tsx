import { Input } from 'app/_components/FormElements/Input';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useFormSettings, useSetFormState } from '../FormBuilderContext/FormBuilderContext';
import { FormOptionsSettings } from './FormOptionsSettings';
import { FormTypeSelect } from './FormTypeSelect';

/** The settings of the form itself. */
export function FormEditorInfo() {
  const { translate } = useTranslation();
  const settings = useFormSettings();
  const setFormState = useSetFormState();
  if (!settings) return null;
  return (
    <>
      <Input
        label={translate('form_name_field')}
        value={settings.name}
        onChange={({ target }) => setFormState((form) => ({ ...form, name: target.value }))}
      />
      <Input
        label={translate('form_description')}
        value={settings.description ?? ''}
        onChange={({ target }) => setFormState((form) => ({ ...form, description: target.value }))}
      />
      {settings.type !== 'profile' && <FormTypeSelect />}
      <FormOptionsSettings />
    </>
  );
}
