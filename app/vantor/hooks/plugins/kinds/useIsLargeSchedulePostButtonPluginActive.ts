import { PluginType } from '../query/PluginType';
import { usePlugins } from '../query/usePlugins';

/** Whether the composer has a full-size schedule button instead of the clock with its menu. */
export function useIsLargeSchedulePostButtonPluginActive() {
  const { isPluginActive } = usePlugins({ type: PluginType.LargeSchedulePostButton });
  return { isLargeSchedulePostButtonPluginActive: isPluginActive };
}
