import { useQuery } from '@apollo/client/react';
import { GET_ALL_PLUGINS } from 'app/vantor/gql/src/plugins/query/getAllPlugins';
import { useMemo } from 'react';
import { PluginType } from './PluginType';

/** Every plugin of the organisation, for administrators: links of the menu, and all others. */
export function useAllPlugins() {
  const { loading, error, data: answer } = useQuery(GET_ALL_PLUGINS);
  const data = useMemo(() => {
    const plugins = (answer?.getAllPlugins ?? []).filter(({ deleted }) => !deleted);
    return {
      redesignPlugins: plugins.filter(
        ({ isLegacy, type }) => !isLegacy && type !== PluginType.MenuLink,
      ),
      menuLinkPlugins: plugins.filter(({ type }) => type === PluginType.MenuLink),
    };
  }, [answer]);
  return { loading, error, data };
}
