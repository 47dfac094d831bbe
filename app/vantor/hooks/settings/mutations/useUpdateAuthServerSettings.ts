import { setting } from 'app/vantor/client/queueLink';
import { UPDATE_AUTH_SERVER_SETTINGS } from 'app/vantor/gql/src/settings/mutation/updateAuthServerSettings';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import type { AuthServerInput } from './useCreateAuthServer';

/** Saves an authentication server. */
export function useUpdateAuthServerSettings({ authServerId }: { authServerId: number }) {
  const { stringifyJSON } = useStringifyJSON();
  const [updateAuthServerSettings, state] = useAction(
    UPDATE_AUTH_SERVER_SETTINGS,
    ({ settings, name, type }: AuthServerInput) => ({
      variables: { input: { settings: stringifyJSON(settings), authServerId, name, type } },
      context: setting('sync settings'),
    }),
  );
  return { updateAuthServerSettings, ...state };
}
