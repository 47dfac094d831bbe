import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';

/** Whether the organisation lets this member report content. */
export function useUGCReportingPlugin() {
  const { isPluginActive } = usePlugins({ type: PluginType.UGCReporting });
  return { isPluginActive };
}
