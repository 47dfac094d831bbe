import { setting } from 'app/vantor/client/queueLink';
import { UPDATE_PLUGIN } from 'app/vantor/gql/src/plugins/mutation/updatePlugin';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import type { PluginSettings } from './PluginSettings';

/** Changes a plugin's settings. */
export function useUpdatePlugin({ pluginId }: { pluginId: number }) {
  const { stringifyJSON } = useStringifyJSON();
  const [updatePlugin, state] = useAction(
    UPDATE_PLUGIN,
    ({ options, type, acl, label }: PluginSettings) => ({
      variables: {
        input: { pluginId, options: stringifyJSON(options), type, acl: stringifyJSON(acl), label },
      },
      context: setting(`plugin:${pluginId}`),
    }),
  );
  return { updatePlugin, ...state };
}
