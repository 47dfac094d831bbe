import { useMenu, useMenuUpdates } from 'app/vantor/hooks/menu';
import { PluginType, usePlugins } from 'app/vantor/hooks/plugins';
import { usePluginUpdates } from 'app/vantor/hooks/plugins/subscriptions/usePluginUpdates';
import { useUser } from 'app/vantor/hooks/user';
import { useCallback } from 'react';

const EVERYBODY = 0;

/** Without live events the menu still follows what the member does here. */
const onError = (error: unknown) => console.log('MenuContext registration error ', error);

/** Loads the menu again whenever something in it has changed on the server. */
export function useLiveMenu() {
  const { data: user } = useUser();
  const { refetch: refetchMenu } = useMenu();
  const { refetch: refetchPlugins } = usePlugins({ type: PluginType.MenuLink });

  // A menu that can't be loaded leaves the last one standing, so there is nobody to tell.
  const onUpdate = useCallback(() => void refetchMenu().catch(() => {}), [refetchMenu]);
  useMenuUpdates({ userId: user?.id ?? EVERYBODY, onUpdate, onError });
  useMenuUpdates({ userId: EVERYBODY, onUpdate, onError });
  usePluginUpdates(() => {
    onUpdate();
    refetchPlugins().catch(() => {});
  }, onError);
}
