import { PluginType } from '../query/PluginType';
import { usePlugins } from '../query/usePlugins';

/** The plugins that show an iframe beside the home feed. */
export function useHomeScreenPlugin() {
  const { loading, data, isPluginActive } = usePlugins({ type: PluginType.HomeScreen });
  return { isHomeScreenActive: isPluginActive, loading, data };
}
