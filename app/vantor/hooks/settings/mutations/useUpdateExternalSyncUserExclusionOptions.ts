import { setting } from 'app/vantor/client/queueLink';
import { UPDATE_EXTERNAL_SYNC_USER_EXCLUSION_OPTIONS } from 'app/vantor/gql/src/settings/mutation/updateExternalSyncUserExclusionOptions';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import type { SyncUserExclusionOption } from '../query/ExternalSync';

interface Options {
  userExclusionOptions: Omit<SyncUserExclusionOption, '__typename'>[];
}

/** Saves which directory users a sync leaves out. */
export function useUpdateExternalSyncUserExclusionOptions({
  syncSettingId,
}: {
  syncSettingId: number;
}) {
  const [updateExternalSyncUserExclusionOptions, state] = useAction(
    UPDATE_EXTERNAL_SYNC_USER_EXCLUSION_OPTIONS,
    ({ userExclusionOptions }: Options) => {
      const rules = userExclusionOptions.map(({ type, matchType, rule }) => ({
        type,
        matchType,
        rule,
      }));
      return {
        variables: { input: { userExclusionOptions: rules, syncSettingId } },
        context: setting('sync settings'),
      };
    },
  );
  return { updateExternalSyncUserExclusionOptions, ...state };
}
