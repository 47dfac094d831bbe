import { useAllPlugins } from 'app/vantor/hooks/plugins/query/useAllPlugins';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';

const aliasOf = (options: unknown) =>
  options instanceof Object && 'routeAlias' in options ? String(options.routeAlias ?? '') : '';

/** The route aliases of all menu links but the one being edited, inactive ones included. */
export function useOtherAliases() {
  const { pluginId } = usePluginSettings();
  // The form of a stored link reads all plugins again itself. A new one has nothing to read.
  const isNew = pluginId === undefined;
  const { data, loading } = useAllPlugins(isNew ? undefined : { fetchPolicy: 'cache-first' });
  const otherAliases = data.menuLinkPlugins
    .filter(({ id }) => id !== pluginId)
    .map(({ options }) => aliasOf(options))
    .filter(Boolean);
  return { otherAliases, loading };
}
