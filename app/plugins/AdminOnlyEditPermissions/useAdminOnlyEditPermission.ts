import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';

/**
 * Whether the member may edit posts, if the organisation restricts editing to a list of editors.
 * `adminOnlyACL` is undefined if it doesn't, while loading and on error.
 */
export function useAdminOnlyEditPermission(): { adminOnlyACL?: boolean } {
  const { loading, error, data } = usePlugins({ type: PluginType.AdminOnlyEditPermissions });
  const { data: member } = useUser();
  const { isSuperAdmin } = useGetMyUserAdminLevel();
  const [plugin] = data;
  if (loading || error || !plugin) return {};

  const editors: unknown = plugin.typeSpecificProps;
  const isListed = Array.isArray(editors) && editors.includes(member?.username);
  return { adminOnlyACL: isSuperAdmin || isListed };
}
