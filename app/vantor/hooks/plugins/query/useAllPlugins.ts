import { useQuery } from '@apollo/client/react';
import { GET_ALL_PLUGINS } from 'app/vantor/gql/src/plugins/query/getAllPlugins';
import { useMemo } from 'react';
import { parseACL } from './PluginACL';
import { PluginType } from './PluginType';

/** The organisation's plugins, for administrators, split into menu links and the rest. */
export function useAllPlugins() {
  const { loading, error, data: result, refetch } = useQuery(GET_ALL_PLUGINS);
  const data = useMemo(() => {
    const plugins = (result?.getAllPlugins ?? [])
      .filter(({ deleted }) => !deleted)
      .map((plugin) => ({ ...plugin, acl: plugin.acl && parseACL(plugin.acl) }));
    return {
      redesignPlugins: plugins.filter(
        ({ isLegacy, type }) => !isLegacy && type !== PluginType.MenuLink,
      ),
      menuLinkPlugins: plugins.filter(({ type }) => type === PluginType.MenuLink),
    };
  }, [result]);
  return { loading, error, data, refetch };
}

/** A plugin as administrators see it. */
export type ManagedPlugin = ReturnType<typeof useAllPlugins>['data']['redesignPlugins'][number];
