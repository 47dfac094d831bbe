import { useIsOverdue } from 'app/vantor/hooks/shared/useIsOverdue';
import { PluginType } from '../query/PluginType';
import { usePlugins } from '../query/usePlugins';

/** The home pages that administrators have made for the member; only the first is used. */
export function useHomePagePlugin() {
  const { loading, data, isPluginActive } = usePlugins({ type: PluginType.HomePage });
  const isOverdue = useIsOverdue('GetPlugins', loading);
  return { isHomePageActive: isPluginActive, loading: loading && !isOverdue, data };
}
