import { isSameText, lookUp } from 'app/vantor/client/creationLink';
import { CREATE_PLUGIN } from 'app/vantor/gql/src/plugins/mutation/createPlugin';
import { GET_ALL_PLUGINS } from 'app/vantor/gql/src/plugins/query/getAllPlugins';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import type { PluginSettings } from './PluginSettings';

/** Creates a plugin and refetches the administrators' plugin list. */
export function useCreatePlugin() {
  const { stringifyJSON } = useStringifyJSON();
  const [createPlugin, state] = useAction(
    CREATE_PLUGIN,
    ({ options, type, acl, label }: PluginSettings) => ({
      variables: {
        input: { options: stringifyJSON(options), type, acl: stringifyJSON(acl), label },
      },
      context: lookUp({
        query: GET_ALL_PLUGINS,
        variables: {},
        find: ({ getAllPlugins }) =>
          getAllPlugins.filter((plugin) => plugin.type === type && isSameText(plugin.label, label)),
      }),
      refetchQueries: [{ query: GET_ALL_PLUGINS }],
    }),
  );
  return { createPlugin, ...state };
}
