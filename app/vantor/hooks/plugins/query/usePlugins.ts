import { useQuery } from '@apollo/client/react';
import type { GetPluginsQuery } from 'app/vantor/gql/generated/operations';
import { GET_PLUGINS } from 'app/vantor/gql/src/plugins/query/getPlugins';
import { useCallback, useMemo } from 'react';
import type { PluginType } from './PluginType';
import { pluginForPost, type ScopedPost } from './pluginForPost';

type Plugin<Settings> = Omit<GetPluginsQuery['getPlugins'][number], 'typeSpecificProps'> & {
  /** The kind's settings. Each of them may be missing. */
  typeSpecificProps?: Partial<Settings> | null;
};

/**
 * The plugins of one kind that are in force for the member, and whether there are any. All kinds share one
 * request.
 */
export function usePlugins<Settings = Record<string, unknown>>({ type }: { type: PluginType }) {
  const { loading, error, data: answer, refetch } = useQuery(GET_PLUGINS);
  const data = useMemo(
    () => (answer?.getPlugins ?? []).filter((plugin) => plugin.type === type) as Plugin<Settings>[],
    [answer, type],
  );
  const getAvailablePlugin = useCallback((post: ScopedPost) => pluginForPost(data, post), [data]);
  return { loading, error, data, isPluginActive: data.length > 0, getAvailablePlugin, refetch };
}
