import { setting } from 'app/vantor/client/queueLink';
import { UPDATE_PERSONAL_HOMEFEED_APPS } from 'app/vantor/gql/src/plugins/mutation/updatePersonalHomefeedApps';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Saves which of a plugin's links the member has above the home feed, and their order. */
export function useUpdatePersonalHomefeedApps({ pluginId }: { pluginId: number }) {
  const [updatePlugin, state] = useAction(
    UPDATE_PERSONAL_HOMEFEED_APPS,
    ({ linkIds }: { linkIds: string[] }) => ({
      variables: { input: { pluginId, linkIds } },
      context: setting(`plugin:${pluginId}`),
    }),
  );
  return { updatePlugin, ...state };
}
