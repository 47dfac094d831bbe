import { hasConflict, mergeEdits } from 'app/_helpers/unsavedWork/mergeEdits';
import type { Form } from 'app/vantor/hooks/forms/query/Form';
import { type EditedField, type EditedForm, isSame, readForm } from './editedForm';

export interface Draft {
  /** The form as the server has it. */
  stored: EditedForm;
  /** The working copy. */
  edited: EditedForm;
  /** What a running save has sent. */
  sent?: EditedForm;
}

export function openDraft(form: Form): Draft {
  const stored = readForm(form);
  return { stored, edited: stored };
}

/** What the edits are made on. During a save, that is the form being saved. */
const baseOf = ({ stored, sent }: Draft) => sent ?? stored;

export const isEdited = (draft: Draft) => !isSame(draft.edited, baseOf(draft));

export const revert = (draft: Draft): Draft => ({ ...draft, edited: baseOf(draft) });

/** The stored fields that a save would remove. */
export const removedFields = ({ stored, edited }: Draft) =>
  stored.fields.filter(({ id }) => !edited.fields.some((field) => field.id === id));

/** Applies unsaved edits to a newer version of the form. */
function rebase(edited: EditedForm, base: EditedForm, stored: EditedForm): EditedForm {
  /** A save has given new fields their ids, also one whose answer was lost. */
  const withStoredIds = (fields: EditedField[]) =>
    fields.map((field) => {
      if (typeof field.id === 'number') return field;
      const now = stored.fields.find(
        ({ name, type }) => name === field.name && type === field.type,
      );
      return now ? { ...now, ...field, id: now.id } : field;
    });
  const before = withStoredIds(base.fields);
  const has = (fields: EditedField[], { id }: EditedField) => fields.some((one) => one.id === id);
  // A save can't change a field that a colleague has removed.
  const left = withStoredIds(edited.fields).filter(
    (field) => has(stored.fields, field) || !has(before, field),
  );
  return mergeEdits({ ...base, fields: before }, { ...edited, fields: left }, stored);
}

/** Whether a colleague has changed what is being edited. A field that they removed can't be saved. */
export function isContested({ stored, edited }: Draft, form: Form) {
  const newest = readForm(form);
  const isRemoved = ({ id }: EditedField) =>
    stored.fields.some((field) => field.id === id) &&
    !newest.fields.some((field) => field.id === id);
  const fields = edited.fields.filter((field) => !isRemoved(field));
  return hasConflict(stored, { ...edited, fields }, newest);
}

/**
 * Takes over the server's form. Unsaved edits survive, including those made during a save, whose
 * result is the only form that may be received then.
 */
export function receive(draft: Draft, form: Form): Draft {
  const next = openDraft(form);
  if (!draft.sent && isSame(next.stored, draft.stored)) return draft;
  if (!isEdited(draft)) return next;
  return { ...next, edited: rebase(draft.edited, baseOf(draft), next.stored) };
}
