import { mergeEdits } from 'app/_helpers/unsavedWork/mergeEdits';
import { mergeOrder } from 'app/_helpers/unsavedWork/mergeOrder';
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

const namesOf = (fields: EditedField[]) => fields.map(({ name }) => name);

/** Applies unsaved edits to a newer version of the form, in which new fields have their own ids. */
function rebase(edited: EditedForm, base: EditedForm, stored: EditedForm): EditedForm {
  const kept = edited.fields.flatMap((field) => {
    const before = base.fields.find(({ id }) => id === field.id);
    const now = stored.fields.find(({ name }) => name === field.name);
    if (before) return now ? mergeEdits(before, field, now) : [];
    // A save whose answer was lost has stored the new field.
    return now && now.type === field.type ? { ...now, ...field, id: now.id } : field;
  });
  const arrived = stored.fields.filter(
    ({ id, name }) =>
      !base.fields.some((field) => field.name === name) && !kept.some((field) => field.id === id),
  );
  const fields = new Map([...kept, ...arrived].map((field) => [field.name, field]));
  const left = namesOf(stored.fields).filter((name) => fields.has(name));
  return {
    ...mergeEdits(base, edited, stored),
    fields: mergeOrder(namesOf(base.fields), namesOf(kept), left).flatMap(
      (name) => fields.get(name) ?? [],
    ),
  };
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
