import { fieldKinds } from 'app/_components/Post/fieldTypes/fieldKinds';
import { uuid } from 'app/_helpers/uuid';
import type { PhraseId } from 'app/_translate';
import { type EditedField, readChoices } from '../FormBuilderContext/editedForm';

export function newField(name: string, type: string): EditedField {
  const searchRules = fieldKinds[type]?.search.initial;
  return {
    id: uuid(),
    type,
    name,
    label: { input: '', post: '', search: '' },
    values: '',
    required: false,
    options: {},
    ...(searchRules && { searchRules }),
  };
}

export const fieldFromTemplate = (name: string, template: EditedField): EditedField => ({
  ...template,
  values: readChoices(template.values),
  id: uuid(),
  name,
});

/** What is wrong with a new field's name, which can't be changed later. */
export function nameError(name: string, fields: readonly EditedField[]): PhraseId | null {
  if (fields.some((field) => field.name === name)) {
    return 'field_name_taken';
  }
  return /\s/.test(name) ? 'field_name_with_spaces' : null;
}
