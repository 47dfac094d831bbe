import { setting } from 'app/vantor/client/queueLink';
import { SET_PLUGIN_INACTIVE } from 'app/vantor/gql/src/plugins/mutation/setPluginInactive';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Switches a plugin off. */
export function useSetPluginInactive(variables: { pluginId: number }) {
  const [setPluginInactive, state] = useAction(SET_PLUGIN_INACTIVE, () => ({
    variables,
    context: setting(`plugin:${variables.pluginId}`),
  }));
  return { setPluginInactive, ...state };
}
