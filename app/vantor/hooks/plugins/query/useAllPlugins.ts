import { useQuery } from '@apollo/client/react';
import { GET_ALL_PLUGINS } from 'app/vantor/gql/src/plugins/query/getAllPlugins';
import { useMemo } from 'react';
import { PluginType } from './PluginType';

/** The organisation's plugins, for administrators, split into menu links and the rest. */
export function useAllPlugins() {
  const { loading, error, data: result } = useQuery(GET_ALL_PLUGINS);
  const data = useMemo(() => {
    const plugins = (result?.getAllPlugins ?? []).filter(({ deleted }) => !deleted);
    return {
      redesignPlugins: plugins.filter(
        ({ isLegacy, type }) => !isLegacy && type !== PluginType.MenuLink,
      ),
      menuLinkPlugins: plugins.filter(({ type }) => type === PluginType.MenuLink),
    };
  }, [result]);
  return { loading, error, data };
}
