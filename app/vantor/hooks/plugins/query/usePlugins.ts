import { useQuery } from '@apollo/client/react';
import type { GetPluginsQuery } from 'app/vantor/gql/generated/operations';
import { GET_PLUGINS } from 'app/vantor/gql/src/plugins/query/getPlugins';
import { useCallback, useMemo } from 'react';
import type { PluginType } from './PluginType';
import { pluginForPost, type ScopedPost } from './pluginForPost';

type Plugin<Settings> = Omit<GetPluginsQuery['getPlugins'][number], 'typeSpecificProps'> & {
  /** Settings specific to the plugin type. Any of them may be missing. */
  typeSpecificProps?: Partial<Settings> | null;
};

/** The member's active plugins of one type. All types share a single request. */
export function usePlugins<Settings = Record<string, unknown>>({ type }: { type: PluginType }) {
  const { loading, error, data: result, refetch } = useQuery(GET_PLUGINS);
  const data = useMemo(
    () => (result?.getPlugins ?? []).filter((plugin) => plugin.type === type) as Plugin<Settings>[],
    [result, type],
  );
  const getAvailablePlugin = useCallback((post: ScopedPost) => pluginForPost(data, post), [data]);
  return { loading, error, data, isPluginActive: data.length > 0, getAvailablePlugin, refetch };
}
