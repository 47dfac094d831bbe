import { useIsMounted } from 'app/_helpers/hooks/useIsMounted';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isEqual } from 'app/_helpers/isEqual';
import { isFocusLost } from 'app/_helpers/isFocusLost';
import { isSecondClick } from 'app/_helpers/isSecondClick';
import { FirstVersionSaved } from 'app/_helpers/unsavedWork/FirstVersionSaved';
import { useKeptWork } from 'app/_helpers/unsavedWork/keptWork';
import { changedFields, hasConflict, onlyChanges } from 'app/_helpers/unsavedWork/mergeEdits';
import { PendingInputsContext, useHasRefusedInput } from 'app/_helpers/unsavedWork/pendingInputs';
import { LockContext, PlaceContext } from 'app/_helpers/unsavedWork/places';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { useTranslate } from 'app/_translate';
import { isAccessRefused, isRecordRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useSendErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { use, useCallback, useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { useErrorSnackbar } from '../ToastNotifications/useErrorSnackbar';
import { useSnackbar } from '../ToastNotifications/useSnackbar';
import {
  type EditedRecord,
  hasEntries,
  isEdited,
  kindsOf,
  receive,
  resume,
  settle,
} from './editedRecord';

interface Options<Fields> {
  /** Names the record, such as "badge 12": its edits survive the end of the session. */
  name: string;
  /**
   * Fetches the record as the server has it now. Runs on opening and before each save. A record that
   * is also just looked at has it only while it is edited.
   */
  refresh?: () => Promise<Fields | undefined>;
  /**
   * For a form that creates and edits: from now on it edits this record, which an earlier press has
   * created without getting an answer.
   */
  editInstead?: (id: number) => unknown;
  /** Paths below this one keep the form open. */
  within?: string;
  /** Leaves out what can't or mustn't be stored on the device: files and secrets. */
  storable?: (fields: Fields) => Fields;
}

type Change<Fields> = Partial<Fields> | ((fields: Fields) => Partial<Fields>);

const changed = <Fields>(fields: Fields, change: Change<Fields>): Fields => ({
  ...fields,
  ...(typeof change === 'function' ? change(fields) : change),
});

/**
 * The fields of a form: the record as it is stored, with the member's edits on top. Newer versions
 * are taken over while the form is open, and the member is asked before their edits are lost.
 *
 * `save` passes on the changed fields, all fields for an operation that replaces the record, and the
 * fields as they are stored. It resolves to whether the form can close now, rejects like the request
 * that it is given (which may also resolve to false), and ignores a second press:
 * `if (await save((changes) => update(changes))) closeModal();`
 * A member who doesn't wait for the answer may have opened the form again, so what has to happen after
 * each save belongs into the request.
 * If it would replace what a colleague has just changed, it only says so, and the next press saves.
 */
export function useEditedRecord<Fields extends object>(
  stored: Fields,
  { name, refresh, editInstead, within, storable = (fields) => fields }: Options<Fields>,
) {
  const kept = useKeptWork(name, kindsOf(stored));
  const [record, setRecord] = useState<EditedRecord<Fields>>(() =>
    kept ? resume(kept, stored) : { base: stored, edited: stored },
  );
  const [isSaving, setSaving] = useState(false);
  const [seen, setSeen] = useState(stored);
  // During a save, nobody knows yet whether a newer version includes it.
  if (!isSaving && !isEqual(seen, stored)) {
    setSeen(stored);
    setRecord(receive(record, stored));
  }

  const isMounted = useIsMounted();
  const inputs = use(PendingInputsContext);
  const place = use(PlaceContext);
  const lock = use(LockContext);
  const latest = useLatest({ record, refresh, isSaving });
  const { enqueueError } = useErrorSnackbar();
  const errorText = useSendErrorText();
  const { enqueueSnackbar } = useSnackbar();
  const hasRefusedInput = useHasRefusedInput(inputs);
  useUnsavedWork(hasRefusedInput, { within });
  useUnsavedWork(hasEntries(record), {
    within,
    keep: {
      name,
      read() {
        const { base, edited, isContested } = latest.current.record;
        return { ...onlyChanges(storable(base), storable(edited)), isContested };
      },
    },
  });

  const wasStored = useRef(false);
  /** What each failed press would have stored. */
  const failed = useRef(new Map<unknown, Fields>());
  const readNewest = useCallback(async () => {
    const newest = await latest.current.refresh?.();
    if (newest) wasStored.current = true;
    return newest;
  }, [latest]);
  const isRefreshed = Boolean(refresh);
  useEffect(() => {
    if (!isRefreshed) return;
    readNewest().then(
      (newest) => newest && setRecord((current) => receive(current, newest)),
      // The form shows what was loaded before. A save reads the record again.
      () => {},
    );
  }, [isRefreshed, readNewest]);

  const gone = useTranslate({ id: 'edited_record_gone' });
  const contested = useTranslate({ id: 'edited_by_colleague' });
  const firstVersionSaved = useTranslate({ id: 'first_version_saved_go_on' });
  useEffect(() => {
    if (record.isContested) enqueueSnackbar(contested);
  }, [record.isContested, contested, enqueueSnackbar]);

  const edit = (change: Change<Fields>) =>
    setRecord((current) => ({ ...current, edited: changed(current.edited, change) }));
  const fillIn = (change: Change<Fields>) =>
    setRecord((current) => ({
      ...current,
      edited: changed(current.edited, change),
      filled: changed(current.filled ?? current.base, change),
    }));

  const save = async (
    send: (changes: Partial<Fields>, fields: Fields, stored: Fields) => Promise<unknown>,
  ): Promise<boolean> => {
    if (latest.current.isSaving || isSecondClick()) return false;
    place.inputs.settle();
    if (inputs && !inputs.finish()) return false;
    const focused = document.activeElement instanceof HTMLElement ? document.activeElement : null;
    flushSync(() => setSaving(true));
    const pressed = latest.current.record;
    try {
      const newest = await readNewest().catch((error: unknown) => {
        const isGone = isRecordRefused(error) && !isAccessRefused(error);
        enqueueError(isGone ? gone : errorText(error));
        return null;
      });
      if (newest === null) return false;
      if (!newest && wasStored.current) {
        enqueueError(gone);
        return false;
      }
      if (newest && hasConflict(pressed.base, pressed.edited, newest)) {
        setRecord((current) => receive(current, newest));
        if (pressed.isContested) enqueueSnackbar(contested);
        return false;
      }
      const { base, edited } = newest ? receive(pressed, newest) : pressed;
      // What is typed while a record is created would be lost with the form, or create another one.
      if (!newest) lock(true);
      if ((await send(changedFields(edited, base), edited, base)) === false) return false;
      flushSync(() => setRecord((current) => settle(current, pressed.edited, edited)));
      return isMounted() && !isEdited(latest.current.record);
    } catch (error) {
      failed.current.set(error, pressed.edited);
      if (!editInstead || !(error instanceof FirstVersionSaved)) throw error;
      markHandled(error);
      await editInstead(error.recordId);
      const sent = failed.current.get(error.failure);
      setRecord(({ base, edited }) => ({ base: sent ?? base, edited }));
      enqueueSnackbar(firstVersionSaved);
      return false;
    } finally {
      flushSync(() => setSaving(false));
      lock(false);
      // A locked form has lost it.
      if (isFocusLost()) focused?.focus();
    }
  };

  return {
    fields: record.edited,
    /** The fields without the edits. */
    stored: record.base,
    edit,
    /** Like `edit`, for what the form enters by itself: it is saved, but nobody is asked about it. */
    fillIn,
    isEdited: isEdited(record) || hasRefusedInput,
    isSaving,
    save,
    revert: () => setRecord(({ base }) => ({ base, edited: base })),
  };
}
