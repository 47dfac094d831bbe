import { Input } from 'app/_components/FormElements/Input';
import { useTranslation } from 'app/_translate/TranslationContext';
import { T6 } from 'lib/styling';
import { RawSettings } from '../ConnectionSettings/RawSettings';
import { SettingsFields } from '../ConnectionSettings/SettingsFields';
import { withSettings } from './syncDraft';
import { syncForms, typeOptions } from './syncKinds';
import type { useEditedSync } from './useEditedSync';

type SourceFormProps = Pick<ReturnType<typeof useEditedSync>, 'fields' | 'stored' | 'edit'>;

/** The connection settings that a kind of directory needs. */
export function SourceForm({ fields: { type, settings }, stored, edit }: SourceFormProps) {
  const { translate } = useTranslation();
  const form = syncForms.get(type);
  if (form) {
    return (
      <SettingsFields
        key={type}
        {...form}
        settings={settings ?? {}}
        stored={stored.settings ?? {}}
        onChange={(changed) => edit((latest) => withSettings(latest, changed))}
      />
    );
  }
  if (!settings) {
    const label = typeOptions.find(({ value }) => value === type)?.label;
    return label ? (
      <T6>
        {label} {translate('sync_type_unavailable')}
      </T6>
    ) : null;
  }
  return (
    <>
      <Input
        autoFocus
        label={translate('sync_type')}
        value={type}
        onChange={({ target }) => edit({ type: target.value })}
      />
      <RawSettings
        keepsRemoved
        label={translate('custom_settings_are')}
        settings={settings}
        onChange={(edited) => edit({ settings: edited })}
      />
    </>
  );
}
