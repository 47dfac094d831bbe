import { UPDATE_PERSONAL_HOMEFEED_APPS } from 'app/vantor/gql/src/plugins/mutation/updatePersonalHomefeedApps';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Keeps which links of one plugin the member has above the home feed, in the order given. */
export function useUpdatePersonalHomefeedApps({ pluginId }: { pluginId: number }) {
  const [updatePlugin, state] = useAction(
    UPDATE_PERSONAL_HOMEFEED_APPS,
    ({ linkIds }: { linkIds: string[] }) => ({ variables: { input: { pluginId, linkIds } } }),
  );
  return { updatePlugin, ...state };
}
