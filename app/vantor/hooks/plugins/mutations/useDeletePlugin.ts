import { DELETE_PLUGIN } from 'app/vantor/gql/src/plugins/mutation/deletePlugin';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Removes a plugin. */
export function useDeletePlugin(variables: { pluginId: number }) {
  const [deletePlugin, state] = useAction(DELETE_PLUGIN, () => ({ variables }));
  return { deletePlugin, ...state };
}
