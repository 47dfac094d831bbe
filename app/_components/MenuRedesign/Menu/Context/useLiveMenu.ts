import { useMenu } from 'app/vantor/hooks/menu/query/useMenu';
import { useMenuUpdates } from 'app/vantor/hooks/menu/subscriptions/useMenuUpdates';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { usePluginUpdates } from 'app/vantor/hooks/plugins/subscriptions/usePluginUpdates';
import { useCatchUp } from 'app/vantor/hooks/shared/useCatchUp';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';
import { useUser } from 'app/vantor/hooks/user/query/useUser';

const EVERYBODY = 0;

/** Only logged: without subscriptions the menu still reflects the member's own changes. */
const onError = (error: unknown) => console.log('MenuContext registration error ', error);

/** Refetches the menu whenever it changes on the server. */
export function useLiveMenu() {
  const { data: user } = useUser();
  const menu = useMenu();
  const plugins = usePlugins({ type: PluginType.MenuLink });

  const onUpdate = useLiveRefetch(menu.refetch, { isPaused: menu.loading });
  const reloadPlugins = useLiveRefetch(plugins.refetch, { isPaused: plugins.loading });
  useCatchUp(onUpdate);
  useMenuUpdates({ userId: user?.id ?? EVERYBODY, onUpdate, onError });
  useMenuUpdates({ userId: EVERYBODY, onUpdate, onError });
  usePluginUpdates(() => {
    onUpdate();
    reloadPlugins();
  }, onError);
}
