import { PluginType, usePlugins } from 'app/vantor/hooks/plugins';

/** Whether the organisation lets this member report content. */
export function useUGCReportingPlugin() {
  const { isPluginActive } = usePlugins({ type: PluginType.UGCReporting });
  return { isPluginActive };
}
