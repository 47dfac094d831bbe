import { MENU_UPDATES } from 'app/vantor/gql/src/menu/subscription/menuUpdates';
import { useLiveEvents } from 'app/vantor/hooks/shared/useLiveEvents';
import { useAppSettings } from 'lib/ui';

/** As a member's id, for changes that concern all. */
export const EVERYBODY = 0;

interface MenuUpdates {
  userId: number;
  onUpdate: () => void;
  onError?: (error: unknown) => void;
}

/** Calls back whenever the menu of a member has changed on the server. */
export function useMenuUpdates({ userId, onUpdate, onError }: MenuUpdates) {
  const { quibp_id: appId } = useAppSettings();
  useLiveEvents(MENU_UPDATES, { variables: { appId, userId }, onEvent: onUpdate, onError });
}
