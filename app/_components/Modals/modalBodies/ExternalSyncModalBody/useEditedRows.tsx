import { type Keyed, keyedRows } from 'app/_components/EditedRecord/keyedRows';
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useCloseWhenSaved } from 'app/_helpers/unsavedWork/unsavedWork';
import type { SyncSetting } from 'app/vantor/hooks/settings/query/ExternalSync';
import { useFetchExternalSyncSettings } from 'app/vantor/hooks/settings/query/useExternalSyncSettings';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { useState } from 'react';

export interface SyncTabProps {
  sync: SyncSetting;
  closeModal: () => void;
}

interface Options<Row> extends SyncTabProps {
  name: string;
  /** The list that is edited. */
  rowsOf: (sync: SyncSetting) => readonly Row[];
  /** Tells a sync's rows apart, unless two say the same. */
  idOf: (row: Row) => string;
  isComplete: (row: Row) => boolean;
  /** Two lines that explain what is missing. */
  hint: [string, string];
  send: (rows: Row[]) => Promise<unknown>;
  success: string;
}

/** Edits one of a sync's lists. A list that is refused stays, with the reason. */
export function useEditedRows<Row extends object>({
  name,
  sync,
  rowsOf,
  idOf,
  isComplete,
  hint,
  send,
  success,
  closeModal,
}: Options<Row>) {
  const errorText = useErrorText();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const closeWhenSaved = useCloseWhenSaved(closeModal);
  const fetchSettings = useFetchExternalSyncSettings();

  const keyed = keyedRows(idOf);
  const fieldsOf = (latest: SyncSetting) => ({ rows: keyed.stored(rowsOf(latest)) });
  const [opened] = useState(() => fieldsOf(sync));
  const { fields, edit, save, isSaving } = useEditedRecord(opened, {
    name: `sync ${sync.id} ${name}`,
    refresh: async () => {
      const latest = (await fetchSettings())?.syncSettings.find(({ id }) => id === sync.id);
      return latest && fieldsOf(latest);
    },
  });
  const { rows } = fields;
  const isValid = rows.every(isComplete);

  const saveAndClose = async () => {
    if (!isValid) {
      enqueueError(
        <>
          {hint[0]}
          <br />
          {hint[1]}
        </>,
      );
      return;
    }
    try {
      const isSaved = await save(async (_changes, latest) => {
        await send(latest.rows);
        enqueueSnackbar(success);
      });
      if (isSaved) closeWhenSaved();
    } catch (refusal) {
      markHandled(refusal);
      enqueueError(errorText(refusal));
    }
  };

  const change = (update: (latest: Keyed<Row>[]) => Keyed<Row>[]) =>
    edit((latest) => ({ rows: update(latest.rows) }));
  return {
    rows,
    isValid,
    isSaving,
    save: saveAndClose,
    add: (row: Row) => change((latest) => [...latest, keyed.added(row)]),
    remove: (key: string) => change((latest) => latest.filter((row) => row.key !== key)),
    update: (key: string, changed: Partial<Row>) =>
      change((latest) => keyed.updated(latest, key, changed)),
  };
}
