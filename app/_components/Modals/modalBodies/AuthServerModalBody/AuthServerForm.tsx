import { faPlus, faSave } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { errorMessage } from 'app/_helpers/errorMessage';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { Translate } from 'app/_translate';
import { useCreateAuthServer } from 'app/vantor/hooks/settings/mutations/useCreateAuthServer';
import { useUpdateAuthServerSettings } from 'app/vantor/hooks/settings/mutations/useUpdateAuthServerSettings';
import {
  type AuthSetting,
  type ConnectionSettings,
  parsedAuthSetting,
} from 'app/vantor/hooks/settings/query/ExternalSync';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { styled } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import { useState } from 'react';
import { Action } from '../actions';
import { SettingsActions, SettingsPanel } from '../ConnectionSettings/layout';
import { RawSettings } from '../ConnectionSettings/RawSettings';
import { SettingsFields, type SettingsProps } from '../ConnectionSettings/SettingsFields';
import { authServerFields } from './authServerKinds';
import { SamlSettings } from './SamlSettings';

interface AuthServerFormProps {
  /** Missing for a new server. */
  server?: AuthSetting;
  type: string;
  closeModal: () => void;
}

/** The name and settings of one server. What the fields don't show is saved as it was. */
export function AuthServerForm({ server, type, closeModal }: AuthServerFormProps) {
  const [name, setName] = useState(server?.name ?? undefined);
  const [settings, setSettings] = useState<ConnectionSettings>(server?.typeSpecificProps ?? {});
  const [failure, setFailure] = useState('');
  const { openModal } = useModal();
  const { createAuthServer, loading: isCreating } = useCreateAuthServer();
  const { updateAuthServerSettings, loading: isUpdating } = useUpdateAuthServerSettings({
    authServerId: server?.id ?? 0,
  });

  /** A refused request leaves the dialog open. */
  const submit = useSingleFlight(async (request: () => Promise<void>) => {
    setFailure('');
    try {
      await request();
    } catch (error) {
      markHandled(error);
      setFailure(errorMessage(error));
    }
  });
  const save = () =>
    submit(async () => {
      const send = server ? updateAuthServerSettings : createAuthServer;
      const { data } = await send({ settings, type, name });
      if (data) closeModal();
    });
  /** The server assigns it on creation, so the dialog goes on with the created record. */
  const generateEntityId = () =>
    submit(async () => {
      const { data } = await createAuthServer({ settings, type, name });
      const created = data?.createAuthServer.authSettings.at(-1);
      if (!created) return;
      closeModal();
      openModal(ModalType.authServer, { noPadding: true }, { setting: parsedAuthSetting(created) });
    });

  const change = (changed: ConnectionSettings) =>
    setSettings((latest) => ({ ...latest, ...changed }));
  const loading = isCreating || isUpdating;
  return (
    <>
      <SettingsPanel isNew={!server}>
        <Input label="Name" value={name ?? ''} onChange={({ target }) => setName(target.value)} />
        {type === 'saml20sp' ? (
          <SamlSettings
            settings={settings}
            onChange={change}
            onGenerateEntityId={generateEntityId}
            loading={loading}
          />
        ) : (
          <KindSettings {...{ type, settings }} onChange={change} onReplace={setSettings} />
        )}
      </SettingsPanel>
      <SettingsActions>
        <Action
          rightIcon={server ? faSave : faPlus}
          text={server ? <Translate id="save" /> : 'Create new Auth Server'}
          loading={loading}
          onClick={save}
        />
      </SettingsActions>
      {failure && <Failure>{failure}</Failure>}
    </>
  );
}

interface KindSettingsProps extends SettingsProps {
  type: string;
  /** Called with all settings. */
  onReplace: (settings: ConnectionSettings) => void;
}

function KindSettings({ type, onReplace, ...props }: KindSettingsProps) {
  const fields = authServerFields.get(type);
  if (fields) return <SettingsFields fields={fields} {...props} />;
  if (!type) return null;
  return <RawSettings label="Custom settings:" settings={props.settings} onChange={onReplace} />;
}

const Failure = styled(ErrorBanner)`
  max-width: none;
  margin: 0.75rem 0.375rem 0;
`;
