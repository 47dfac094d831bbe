import { PluginType } from '../query/PluginType';
import { usePlugins } from '../query/usePlugins';

/** The plugins that put a framed page in place of the whole home screen. */
export function useMainPanePlugin() {
  const { loading, data, isPluginActive } = usePlugins({ type: PluginType.MainPane });
  return { isMainPainActive: isPluginActive, loading, data };
}
