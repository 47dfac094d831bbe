/*
 * Keeps the sync being edited in state and derives from it the draft that the edited record works
 * on. Creating a sync, or switching to another by its id, replaces that state, so the draft and
 * the record's name follow.
 */
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { useCreateExternalSync } from 'app/vantor/hooks/settings/mutations/useCreateExternalSync';
import { type SyncSetting, withParsedSettings } from 'app/vantor/hooks/settings/query/ExternalSync';
import { useFetchExternalSyncSettings } from 'app/vantor/hooks/settings/query/useExternalSyncSettings';
import { useMemo, useState } from 'react';
import { withoutSecrets } from '../ConnectionSettings/secrets';
import { draftOf } from './syncDraft';

/** The connection of a directory sync. A new one is edited further under its id once it exists. */
export function useEditedSync(opened?: SyncSetting) {
  const [sync, setSync] = useState(opened);
  const id = sync?.id;
  const fetchSettings = useFetchExternalSyncSettings();
  const { createExternalSync } = useCreateExternalSync();
  const create = async (input: Parameters<typeof createExternalSync>[0]) => {
    const { data } = await createExternalSync(input);
    // It comes last.
    const created = data?.createExternalSync.syncSettings.at(-1);
    // A response without data or with an empty list leaves the state alone. Otherwise the new id
    // takes effect at once: the record's name goes from "sync new connection" to, say, "sync 7
    // connection".
    if (created) setSync(withParsedSettings(created));
  };
  const fetchSync = async (syncId: number) =>
    (await fetchSettings())?.syncSettings.find((one) => one.id === syncId);
  const stored = useMemo(() => draftOf(sync), [sync]);
  const record = useEditedRecord(stored, {
    name: `sync ${id ?? 'new'} connection`,
    storable: (draft) => ({
      ...draft,
      settings: draft.settings && withoutSecrets(draft.settings),
    }),
    editInstead: async (syncId) => setSync(await fetchSync(syncId)),
    refresh: async () => {
      // A sync without an id has nothing to refresh from, and one that is gone from the list gives
      // undefined too.
      const latest = id && (await fetchSync(id));
      return latest ? draftOf(latest) : undefined;
    },
  });
  return { ...record, sync, create };
}
