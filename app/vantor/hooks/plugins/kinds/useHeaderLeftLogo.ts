import { useIsOverdue } from 'app/vantor/hooks/shared/useIsOverdue';
import { PluginType } from '../query/PluginType';
import { usePlugins } from '../query/usePlugins';

/** The plugins that put a logo at the left of the header; only the first is used. */
export function useHeaderLeftLogo() {
  const { loading, data, isPluginActive } = usePlugins({ type: PluginType.HeaderLeftLogo });
  const isOverdue = useIsOverdue('GetPlugins', loading);
  return { isHeaderLeftLogoActive: isPluginActive, loading: loading && !isOverdue, data };
}
