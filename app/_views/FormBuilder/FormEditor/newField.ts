import { FieldType } from 'app/_components/Post/fieldTypes/FieldType';
import { uuid } from 'app/_helpers/uuid';
import type { PhraseId } from 'app/_translate';
import { type EditedField, readChoices } from '../FormBuilderContext/editedForm';

/** The types that a form can have any number of, in the order they are offered. */
export const fieldTypeLabels: Record<Exclude<FieldType, 'title'>, PhraseId> = {
  [FieldType.input]: 'input',
  [FieldType.inputLong]: 'integer',
  [FieldType.inputDouble]: 'decimal',
  [FieldType.textarea]: 'rich_text_area',
  [FieldType.dropdown]: 'dropdown',
  [FieldType.eventDatetime]: 'event_datetime_field',
  [FieldType.date]: 'date',
  [FieldType.viewerInput]: 'special_viewer_input',
  [FieldType.label]: 'label',
  [FieldType.mention]: 'mention',
  [FieldType.contact]: 'contact',
  [FieldType.altPostId]: 'alt_post_id',
  [FieldType.atoms]: 'attachments',
  [FieldType.files]: 'files',
  [FieldType.images]: 'images',
  [FieldType.videoPrivate]: 'video_private',
  [FieldType.prerequisites]: 'prereq_ids',
  [FieldType.checkbox]: 'checkbox',
  [FieldType.datasetSelect]: 'multi_field_autoselect',
  [FieldType.metadata]: 'metadata',
};

/** How a new field takes part in search. Types that are missing here have no rule. */
const defaultSearchRules: Partial<Record<string, string>> = {
  [FieldType.input]: 'string',
  [FieldType.inputLong]: 'range',
  [FieldType.inputDouble]: 'range',
  [FieldType.textarea]: 'none',
  [FieldType.dropdown]: 'dropdown',
  [FieldType.eventDatetime]: 'range',
  [FieldType.datasetSelect]: 'dataset_select',
  [FieldType.mention]: 'string',
  [FieldType.viewerInput]: 'none',
  [FieldType.label]: 'string',
  [FieldType.contact]: 'none',
  [FieldType.date]: 'range',
  [FieldType.altPostId]: 'none',
  [FieldType.atoms]: 'none',
  [FieldType.images]: 'string',
  [FieldType.videoPrivate]: 'string',
  [FieldType.prerequisites]: 'none',
};

export function newField(name: string, type: string): EditedField {
  const searchRules = defaultSearchRules[type];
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
export function nameError(name: string, fields: readonly EditedField[]) {
  if (fields.some((field) => field.name === name)) {
    return 'input name already exist for the curren form';
  }
  return /\s/.test(name) ? 'input name cannot contain spaces' : null;
}
