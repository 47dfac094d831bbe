import { deletion } from 'app/vantor/client/deletionLink';
import { DELETE_PLUGIN } from 'app/vantor/gql/src/plugins/mutation/deletePlugin';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useAppSettings } from 'lib/ui';

/** Removes a plugin. */
export function useDeletePlugin(variables: { pluginId: number }) {
  const { quibp_id: appId } = useAppSettings();
  const [deletePlugin, state] = useAction(DELETE_PLUGIN, () => ({
    variables,
    context: deletion({ __typename: 'Plugin', id: variables.pluginId, appId, deleted: true }),
  }));
  return { deletePlugin, ...state };
}
