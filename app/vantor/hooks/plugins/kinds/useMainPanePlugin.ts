import { PluginType } from '../query/PluginType';
import { usePlugins } from '../query/usePlugins';

/** The plugins that replace the whole home screen with an iframe. */
export function useMainPanePlugin() {
  const { loading, data, isPluginActive } = usePlugins({ type: PluginType.MainPane });
  return { isMainPainActive: isPluginActive, loading, data };
}
