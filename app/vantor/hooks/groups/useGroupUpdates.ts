import { GROUP_UPDATED } from 'app/vantor/gql/src/groups/subscription/groupUpdated';
import { useLiveEvents } from 'app/vantor/hooks/shared/useLiveEvents';
import { useAppSettings } from 'lib/ui';

interface GroupUpdates {
  onUpdate: () => void;
  onError?: (error: unknown) => void;
}

/** Calls back whenever a group was created, changed or deleted. The cached group is then current. */
export function useGroupUpdates({ onUpdate, onError }: GroupUpdates) {
  const { quibp_id: appId } = useAppSettings();
  useLiveEvents(GROUP_UPDATED, { variables: { appId }, onEvent: onUpdate, onError });
}
