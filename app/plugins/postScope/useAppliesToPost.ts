import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import type { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { appliesToPost } from 'app/vantor/hooks/plugins/query/pluginForPost';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';

/** Whether a plugin of this type, which may be limited to a room or form, covers the open post. */
export function useAppliesToPost(type: PluginType) {
  const post = usePostContextState().saved ?? {};
  return appliesToPost(usePlugins({ type }).getAvailablePlugin(post), post);
}
