import type { GetAllPluginsQuery } from 'app/vantor/gql/generated/operations';
import { GET_ALL_PLUGINS } from 'app/vantor/gql/src/plugins/query/getAllPlugins';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';
import { useMemo } from 'react';
import { usePluginUpdates } from '../subscriptions/usePluginUpdates';
import type { MenuLinkOptions } from './MenuLinkOptions';
import { type PluginACL, parseACL } from './PluginACL';
import { PluginType } from './PluginType';
import { withoutMalformed } from './withoutMalformed';

type StoredPlugin = GetAllPluginsQuery['getAllPlugins'][number];

/** A plugin as administrators see it. */
export interface ManagedPlugin<Options = unknown> extends Omit<StoredPlugin, 'acl' | 'options'> {
  acl?: PluginACL | null;
  options?: Options | null;
}

export type MenuLinkPlugin = ManagedPlugin<Partial<MenuLinkOptions>>;

const parsePlugin = (plugin: StoredPlugin): ManagedPlugin => ({
  ...plugin,
  acl: plugin.acl && parseACL(plugin.acl),
  options: withoutMalformed(plugin.type, plugin.options),
});

/** Returns a function that fetches one plugin as it is now, or nothing once it is deleted. */
export function useFetchPlugin() {
  const fetchAll = useFetchLatest(GET_ALL_PLUGINS);
  return async (pluginId: number) => {
    const plugin = (await fetchAll({}))?.getAllPlugins.find(({ id }) => id === pluginId);
    return plugin && !plugin.deleted ? parsePlugin(plugin) : undefined;
  };
}

/** The organisation's plugins, for administrators, split into menu links and the rest. */
export function useAllPlugins(options?: { fetchPolicy: 'cache-first' }) {
  const { loading, error, data: result, refetch } = useRevalidatedQuery(GET_ALL_PLUGINS, options);
  usePluginUpdates(useLiveRefetch(refetch, { isPaused: loading }));
  const data = useMemo(() => {
    const plugins = (result?.getAllPlugins ?? [])
      .filter(({ deleted }) => !deleted)
      .map(parsePlugin);
    return {
      redesignPlugins: plugins.filter(
        ({ isLegacy, type }) => !isLegacy && type !== PluginType.MenuLink,
      ),
      menuLinkPlugins: plugins.filter(
        (plugin): plugin is MenuLinkPlugin => plugin.type === PluginType.MenuLink,
      ),
    };
  }, [result]);
  return { loading, error, data, refetch };
}
