import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { type MiniAppKey, useFetchMiniApp } from 'app/vantor/hooks/miniApps/query/useMiniAppById';
import type { MiniApp } from 'app/vantor/hooks/miniApps/query/useMiniApps';
import { useState } from 'react';

export interface MiniAppDialogProps {
  app: MiniApp;
  accountId: number;
  /** Resolves to whether the dialog is done. */
  onSuccess: () => Promise<boolean>;
  closeModal: () => void;
}

interface Options<Fields> extends MiniAppDialogProps {
  /** Tells the dialogs of an app apart. */
  name: string;
  fieldsOf: (app: MiniApp) => Fields;
  /** Resolves to false if the request has failed. */
  send: (key: MiniAppKey, fields: Fields) => Promise<unknown>;
  storable?: (fields: Fields) => Fields;
}

/** The fields of a mini app that one of its dialogs edits. */
export function useEditedMiniApp<Fields extends object>(options: Options<Fields>) {
  const { app, accountId, onSuccess, closeModal, name, fieldsOf, send, storable } = options;
  const key = { accountId, miniAppId: app.id };
  const fetchMiniApp = useFetchMiniApp(key);
  const [opened] = useState(() => fieldsOf(app));
  const { fields, edit, save, isSaving } = useEditedRecord(opened, {
    name: `mini app ${app.id} ${name}`,
    storable,
    refresh: async () => {
      const latest = await fetchMiniApp();
      return latest && fieldsOf(latest);
    },
  });
  const saveAndClose = async () => {
    let isDone = false;
    const isSaved = await save(async (_changes, latest) => {
      if ((await send(key, latest)) === false) return false;
      isDone = await onSuccess();
    });
    if (isSaved && isDone) closeModal();
  };
  return { fields, edit, isSaving, save: saveAndClose };
}
