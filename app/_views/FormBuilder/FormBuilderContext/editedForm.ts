import type { LabelType } from 'app/_components/Post/fieldTypes/fieldKinds';
import { fieldChoices } from 'app/_helpers/fieldChoices';
import type { FormChanges } from 'app/vantor/hooks/forms/mutations/useUpdateForm';
import type { Form, FormField } from 'app/vantor/hooks/forms/query/Form';

/** A text id marks a field that has never been saved. */
export type FieldId = number | string;

type Required = 'name' | 'type' | 'label';

export interface EditedField
  extends Pick<FormField, Required>,
    Partial<Omit<FormField, Required | 'id'>> {
  id: FieldId;
}

/** The form builder's working copy. Its order of fields is that of the posts. */
export interface EditedForm extends Omit<Form, 'fields'> {
  fields: EditedField[];
}

/** Compares as JSON, so a key set to undefined counts as missing. */
export const isSame = (one: unknown, other: unknown) =>
  JSON.stringify(one) === JSON.stringify(other);

type FieldChanges = NonNullable<FormChanges['fields']>[number];

const textOf = (choice: unknown) =>
  typeof choice === 'object' && choice !== null && 'label' in choice
    ? String(choice.label)
    : String(choice);

/**
 * A field's choices as a list. Texts that are stored encoded stay as they are until somebody edits
 * the choices, since posts and the default value hold them in that form.
 */
export function readChoices(values: unknown): unknown {
  const choices = Array.isArray(values) ? [] : fieldChoices(values);
  const isPlain = choices.every(({ value, label }) => value === label);
  return choices.length && isPlain ? choices.map(({ label }) => label) : values;
}

export const readForm = (form: Form): EditedForm => ({
  ...form,
  fields: form.fields.map((field) => ({ ...field, values: readChoices(field.values) })),
});

/** What a save sends. */
export function formChanges(form: EditedForm): FormChanges {
  const { name, description, type, options } = form;
  const { disableHashtags, disableMentions, disableGlobalAttachments, titleLabel } = options;

  const fieldInput = (field: EditedField): FieldChanges => {
    const { input, post, search } = field.label;
    const isNew = typeof field.id === 'string';
    return {
      ...(typeof field.id === 'number'
        ? { formFieldId: field.id }
        : { type: field.type, name: field.name }),
      options: field.options,
      // The server keeps the other labels.
      label: { input, post, search },
      values: isNew && Array.isArray(field.values) ? field.values.map(textOf) : field.values,
      required: field.required,
      security: field.security,
      searchRules: field.searchRules,
      validationRegex: field.validationRegex,
    };
  };
  return {
    name,
    description,
    type,
    options: { disableHashtags, disableMentions, disableGlobalAttachments, titleLabel },
    fields: form.fields.map(fieldInput),
  };
}

/** Changes one field, and leaves the form alone if there is none with this id. */
export function changeField(
  form: EditedForm,
  fieldId: FieldId,
  change: (field: EditedField) => EditedField,
): EditedForm {
  if (!form.fields.some(({ id }) => id === fieldId)) return form;
  return {
    ...form,
    fields: form.fields.map((field) => (field.id === fieldId ? change(field) : field)),
  };
}

/**
 * Words one of a field's labels. In a new field, those that still say what the first one does change
 * with it: otherwise readers would see the field's name, and be told that it is required.
 */
export function wordLabel({ id, label }: EditedField, place: LabelType, text: string) {
  const follows = (other: LabelType) =>
    typeof id === 'string' && place === 'input' && label[other] === label.input;
  return {
    ...label,
    ...(follows('post') && { post: text }),
    ...(follows('search') && { search: text }),
    [place]: text,
  };
}
