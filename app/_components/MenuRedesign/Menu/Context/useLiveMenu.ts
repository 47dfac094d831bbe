import { useMenu, useMenuUpdates } from 'app/vantor/hooks/menu';
import { PluginType, usePlugins } from 'app/vantor/hooks/plugins';
import { usePluginUpdates } from 'app/vantor/hooks/plugins/subscriptions/usePluginUpdates';
import { useUser } from 'app/vantor/hooks/user';
import { useMemo } from 'react';
import { oneAtATime } from './oneAtATime';

const EVERYBODY = 0;

/** Only logged: without subscriptions the menu still reflects the member's own changes. */
const onError = (error: unknown) => console.log('MenuContext registration error ', error);

/** Refetches the menu whenever it changes on the server. */
export function useLiveMenu() {
  const { data: user } = useUser();
  const { refetch: refetchMenu } = useMenu();
  const { refetch: refetchPlugins } = usePlugins({ type: PluginType.MenuLink });

  const onUpdate = useMemo(() => oneAtATime(refetchMenu), [refetchMenu]);
  const reloadPlugins = useMemo(() => oneAtATime(refetchPlugins), [refetchPlugins]);
  useMenuUpdates({ userId: user?.id ?? EVERYBODY, onUpdate, onError });
  useMenuUpdates({ userId: EVERYBODY, onUpdate, onError });
  usePluginUpdates(() => {
    onUpdate();
    reloadPlugins();
  }, onError);
}
