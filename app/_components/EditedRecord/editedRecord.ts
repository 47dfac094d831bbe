import { isEqual } from 'app/_helpers/isEqual';
import { hasConflict, mergeEdits } from 'app/_helpers/unsavedWork/mergeEdits';
import { isRecord } from 'lib/isRecord';

/** A form's fields, and the stored ones that the member's edits were made on. */
export interface EditedRecord<Fields> {
  base: Fields;
  edited: Fields;
  /** The stored fields with what the form has filled in by itself. */
  filled?: Fields;
  /** A colleague has changed a field that is being edited. */
  isContested?: boolean;
}

export const isEdited = <Fields>({ base, edited }: EditedRecord<Fields>) => !isEqual(base, edited);

/** Whether leaving would lose anything that the member has entered. */
export const hasEntries = <Fields>(record: EditedRecord<Fields>) =>
  isEdited(record) && !isEqual(record.filled, record.edited);

/** Takes over a newer version of the record, and keeps the edits. */
export function receive<Fields>(
  { base, edited, filled, isContested }: EditedRecord<Fields>,
  stored: Fields,
): EditedRecord<Fields> {
  const merged = mergeEdits(base, edited, stored);
  return {
    base: stored,
    edited: merged,
    filled: filled && mergeEdits(base, filled, stored),
    isContested: !isEqual(merged, stored) && (isContested || hasConflict(base, edited, stored)),
  };
}

/** The kind of each field, as an example for edits that are read from the browser's storage. */
export function kindsOf<Fields extends object>(stored: Fields): EditedRecord<Fields> {
  const emptied = Object.entries(stored).map(([name, value]) => {
    if (Array.isArray(value)) return [name, []];
    return [name, isRecord(value) ? {} : value];
  });
  const kinds = Object.fromEntries(emptied);
  return { base: kinds, edited: kinds };
}

/** Goes on with edits that were kept. Fields that they lack are as they are stored. */
export const resume = <Fields extends object>(kept: EditedRecord<Fields>, stored: Fields) =>
  receive(
    { ...kept, base: { ...stored, ...kept.base }, edited: { ...stored, ...kept.edited } },
    stored,
  );

/** What is left to save once `sent` is stored: whatever was edited during the save. */
export const settle = <Fields>(
  record: EditedRecord<Fields>,
  pressed: Fields,
  sent: Fields,
): EditedRecord<Fields> => ({ base: sent, edited: mergeEdits(pressed, record.edited, sent) });
