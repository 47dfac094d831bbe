import { faPlus, faSave } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { useSaveFailure } from 'app/_components/useSaveFailure';
import { useCloseWhenSaved } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { ConnectionSettings } from 'app/vantor/hooks/settings/query/ExternalSync';
import { Action } from '../actions';
import { SettingsActions, SettingsPanel } from '../ConnectionSettings/layout';
import { RawSettings } from '../ConnectionSettings/RawSettings';
import { SettingsFields, type SettingsProps } from '../ConnectionSettings/SettingsFields';
import { authServerFields } from './authServerKinds';
import { SamlSettings } from './SamlSettings';
import type { useEditedAuthServer } from './useEditedAuthServer';

interface AuthServerFormProps {
  server: ReturnType<typeof useEditedAuthServer>;
  closeModal: () => void;
}

/** The name and settings of one server. What the fields don't show is saved as it was. */
export function AuthServerForm({ server, closeModal }: AuthServerFormProps) {
  const { translate } = useTranslation();
  const { id, fields, stored, edit, save, isSaving, create, update } = server;
  const { type, name, settings } = fields;
  const closeWhenSaved = useCloseWhenSaved(closeModal);
  const { attempt, failure } = useSaveFailure();

  /** Resolves to whether everything is saved. */
  const submit = () => attempt(() => save((_changes, latest) => (id ? update : create)(latest)));
  const saveAndClose = async () => {
    if (await submit()) closeWhenSaved();
  };

  const change = (changed: ConnectionSettings) =>
    edit((latest) => ({ settings: { ...latest.settings, ...changed } }));
  const shared = { settings, stored: stored.settings, onChange: change };
  return (
    <>
      <SettingsPanel isNew={!id}>
        <Input
          label={translate('record_name')}
          value={name ?? ''}
          onChange={({ target }) => edit({ name: target.value })}
        />
        {type === 'saml20sp' ? (
          // The server assigns the entity id, and the dialog goes on with its record.
          <SamlSettings {...shared} onGenerateEntityId={submit} loading={isSaving} />
        ) : (
          <KindSettings
            {...shared}
            type={type}
            onReplace={(replaced) => edit({ settings: replaced })}
          />
        )}
      </SettingsPanel>
      <SettingsActions>
        <Action
          rightIcon={id ? faSave : faPlus}
          text={id ? <Translate id="save" /> : translate('auth_server_create')}
          loading={isSaving}
          onClick={saveAndClose}
        />
      </SettingsActions>
      {failure}
    </>
  );
}

interface KindSettingsProps extends SettingsProps {
  type: string;
  /** Called with all settings. */
  onReplace: (settings: ConnectionSettings) => void;
}

function KindSettings({ type, onReplace, ...props }: KindSettingsProps) {
  const { translate } = useTranslation();
  const fields = authServerFields.get(type);
  if (fields) return <SettingsFields fields={fields} {...props} />;
  if (!type) return null;
  return (
    <RawSettings
      label={translate('custom_settings_are')}
      settings={props.settings}
      onChange={onReplace}
    />
  );
}
