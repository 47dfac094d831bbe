import { fieldKinds, type LabelType } from 'app/_components/Post/fieldTypes/fieldKinds';
import { uuid } from 'app/_helpers/uuid';
import type { PhraseId } from 'app/_translate';
import { type EditedField, readChoices } from '../FormBuilderContext/editedForm';

/** Until somebody words its labels, a field is called by its name. */
export function newField(name: string, type: string): EditedField {
  const { labels = [], search } = fieldKinds[type] ?? {};
  const searchRules = search?.initial;
  const labelFor = (place: LabelType) => (labels.includes(place) ? name : '');
  return {
    id: uuid(),
    type,
    name,
    label: { input: labelFor('input'), post: labelFor('post'), search: labelFor('search') },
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
