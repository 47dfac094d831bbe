import { setting } from 'app/vantor/client/queueLink';
import { SET_PLUGIN_ACTIVE } from 'app/vantor/gql/src/plugins/mutation/setPluginActive';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Switches a plugin on. */
export function useSetPluginActive(variables: { pluginId: number }) {
  const [setPluginActive, state] = useAction(SET_PLUGIN_ACTIVE, () => ({
    variables,
    context: setting(`plugin:${variables.pluginId}`),
  }));
  return { setPluginActive, ...state };
}
