import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import {
  type AuthServerInput,
  useCreateAuthServer,
} from 'app/vantor/hooks/settings/mutations/useCreateAuthServer';
import { useUpdateAuthServerSettings } from 'app/vantor/hooks/settings/mutations/useUpdateAuthServerSettings';
import { type AuthSetting, withParsedSettings } from 'app/vantor/hooks/settings/query/ExternalSync';
import { useFetchExternalSyncSettings } from 'app/vantor/hooks/settings/query/useExternalSyncSettings';
import { useMemo, useState } from 'react';
import { withoutSecrets } from '../ConnectionSettings/secrets';

const fieldsOf = ({ type, name, typeSpecificProps }: AuthSetting): AuthServerInput => ({
  type,
  name: name ?? undefined,
  settings: typeSpecificProps ?? {},
});

const newServer: AuthServerInput = { type: '', settings: {} };

/** The fields of a sign-in server. A new one is edited further under its id once it exists. */
export function useEditedAuthServer(opened?: AuthSetting) {
  const [server, setServer] = useState(opened);
  const id = server?.id;
  const fetchSettings = useFetchExternalSyncSettings();
  const { createAuthServer } = useCreateAuthServer();
  const { updateAuthServerSettings } = useUpdateAuthServerSettings({ authServerId: id ?? 0 });
  // The server adds to the settings: it assigns the entity id of a SAML connection.
  const update = async (input: AuthServerInput) => {
    const { data } = await updateAuthServerSettings(input);
    if (data) setServer(withParsedSettings(data.updateAuthServerSettings));
  };
  const create = async (input: AuthServerInput) => {
    const { data } = await createAuthServer(input);
    // It comes last.
    const created = data?.createAuthServer.authSettings.at(-1);
    if (created) setServer(withParsedSettings(created));
  };
  const fetchServer = async (serverId: number) =>
    (await fetchSettings())?.authSettings.find((one) => one.id === serverId);
  const stored = useMemo(() => (server ? fieldsOf(server) : newServer), [server]);
  const record = useEditedRecord(stored, {
    name: `sign-in server ${id ?? 'new'}`,
    storable: (fields) => ({ ...fields, settings: withoutSecrets(fields.settings) }),
    editInstead: async (serverId) => setServer(await fetchServer(serverId)),
    refresh: async () => {
      const latest = id && (await fetchServer(id));
      return latest ? fieldsOf(latest) : undefined;
    },
  });
  return { ...record, id, create, update };
}
