import { isEqual } from 'app/_helpers/isEqual';
import { hasConflict, mergeEdits } from 'app/_helpers/unsavedWork/mergeEdits';

/** A form's fields, and the stored ones that the member's edits were made on. */
export interface EditedRecord<Fields> {
  base: Fields;
  edited: Fields;
  /** A colleague has changed a field that is being edited. */
  isContested?: boolean;
}

export const isEdited = <Fields>({ base, edited }: EditedRecord<Fields>) => !isEqual(base, edited);

/** Takes over a newer version of the record, and keeps the edits. */
export function receive<Fields>(
  { base, edited, isContested }: EditedRecord<Fields>,
  stored: Fields,
): EditedRecord<Fields> {
  const merged = mergeEdits(base, edited, stored);
  return {
    base: stored,
    edited: merged,
    isContested: !isEqual(merged, stored) && (isContested || hasConflict(base, edited, stored)),
  };
}

/** What is left to save once `sent` is stored: whatever was edited during the save. */
export const settle = <Fields>(
  record: EditedRecord<Fields>,
  pressed: Fields,
  sent: Fields,
): EditedRecord<Fields> => ({ base: sent, edited: mergeEdits(pressed, record.edited, sent) });
