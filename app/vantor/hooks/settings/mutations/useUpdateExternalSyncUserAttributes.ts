import { setting } from 'app/vantor/client/queueLink';
import { UPDATE_EXTERNAL_SYNC_USER_ATTRIBUTES } from 'app/vantor/gql/src/settings/mutation/updateExternalSyncUserAttributes';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import type { SyncUserAttribute } from '../query/ExternalSync';

/** Saves which directory attributes fill which profile fields. */
export function useUpdateExternalSyncUserAttributes({ syncSettingId }: { syncSettingId: number }) {
  const [updateExternalSyncUserAttributes, state] = useAction(
    UPDATE_EXTERNAL_SYNC_USER_ATTRIBUTES,
    (mappings: Omit<SyncUserAttribute, 'custom' | '__typename'>[]) => {
      const userAttributes = mappings.map(({ profileFormKey, syncKey, required }) => ({
        profileFormKey,
        syncKey,
        required,
      }));
      return {
        variables: { input: { userAttributes, syncSettingId } },
        context: setting('sync settings'),
      };
    },
  );
  return { updateExternalSyncUserAttributes, ...state };
}
