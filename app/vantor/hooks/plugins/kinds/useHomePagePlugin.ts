import { PluginType } from '../query/PluginType';
import { usePlugins } from '../query/usePlugins';

/** The home pages that administrators have made for the member; the first one counts. */
export function useHomePagePlugin() {
  const { loading, data, isPluginActive } = usePlugins<{ isNewDesign: boolean }>({
    type: PluginType.HomePage,
  });
  return { isHomePageActive: isPluginActive, loading, data };
}
