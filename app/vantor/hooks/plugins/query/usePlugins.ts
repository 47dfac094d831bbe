import type { GetPluginsQuery } from 'app/vantor/gql/generated/operations';
import { GET_PLUGINS } from 'app/vantor/gql/src/plugins/query/getPlugins';
import { useSharedQuery } from 'app/vantor/hooks/shared/useSharedQuery';
import { useCallback, useMemo } from 'react';
import type { PluginOptions } from './PluginOptions';
import type { PluginType } from './PluginType';
import { pluginForPost, type ScopedPost } from './pluginForPost';
import { withoutMalformed } from './withoutMalformed';

type Plugin<Type extends PluginType> = Omit<
  GetPluginsQuery['getPlugins'][number],
  'typeSpecificProps'
> & {
  typeSpecificProps?: PluginOptions<Type> | null;
};

/** The member's active plugins of one type. All types share a single request. */
export function usePlugins<Type extends PluginType>({ type }: { type: Type }) {
  const { loading, error, data: result, refetch } = useSharedQuery(GET_PLUGINS);
  const data = useMemo(
    () =>
      (result?.getPlugins ?? [])
        .filter((plugin) => plugin.type === type)
        .map((plugin) => ({
          ...plugin,
          typeSpecificProps: withoutMalformed(type, plugin.typeSpecificProps),
        })) as Plugin<Type>[],
    [result, type],
  );
  const getAvailablePlugin = useCallback((post: ScopedPost) => pluginForPost(data, post), [data]);
  return { loading, error, data, isPluginActive: data.length > 0, getAvailablePlugin, refetch };
}
