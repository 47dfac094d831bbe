import { PluginType } from '../query/PluginType';
import { usePlugins } from '../query/usePlugins';

/** The plugins that put a framed page beside the home feed. */
export function useHomeScreenPlugin() {
  const { loading, data, isPluginActive } = usePlugins({ type: PluginType.HomeScreen });
  return { isHomeScreenActive: isPluginActive, loading, data };
}
