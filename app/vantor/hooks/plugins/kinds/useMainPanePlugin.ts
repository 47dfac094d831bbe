import { useIsOverdue } from 'app/vantor/hooks/shared/useIsOverdue';
import { PluginType } from '../query/PluginType';
import { usePlugins } from '../query/usePlugins';

/** The plugins that replace the whole home screen with an iframe. */
export function useMainPanePlugin() {
  const { loading, data, isPluginActive } = usePlugins({ type: PluginType.MainPane });
  const isOverdue = useIsOverdue('GetPlugins', loading);
  return { isMainPainActive: isPluginActive, loading: loading && !isOverdue, data };
}
