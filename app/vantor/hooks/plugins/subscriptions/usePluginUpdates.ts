import { PLUGIN_UPDATED } from 'app/vantor/gql/src/plugins/subscription/pluginUpdated';
import { useLiveEvents } from 'app/vantor/hooks/shared/useLiveEvents';
import { useAppSettings } from 'lib/ui';

/** Calls back whenever an administrator has changed a plugin. */
export function usePluginUpdates(onUpdate: () => void, onError?: (error: unknown) => void) {
  const { quibp_id: appId } = useAppSettings();
  useLiveEvents(PLUGIN_UPDATED, { variables: { appId }, onEvent: onUpdate, onError });
}
