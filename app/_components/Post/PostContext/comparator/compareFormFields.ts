import { isEqual } from 'app/_helpers/isEqual';
import type { Form } from 'app/vantor/hooks/forms/query/Form';
import { filterHTML } from 'lib/storedHTML/filterHTML';
import { FieldType } from '../../fieldTypes/FieldType';
import { filledEntries } from '../../fieldTypes/Metadata/MetadataEntry';
import { savedValue } from '../savedValue';
import type { Compared } from './Compared';
import { haveFilesChanged } from './compareAttachments';

export interface ComparedForm extends Compared {
  /** Null until it has loaded. */
  form: Form | null;
  /** A super admin's HTML is stored unfiltered; everybody else's is sanitised. */
  isSuperAdmin: boolean;
}

interface ComparedField {
  name: string;
  value: unknown;
  saved: unknown;
}

type Entry = Partial<Record<'user_id' | 'group_id' | 'name' | 'value' | 'alt_post_id', unknown>>;

const joined = (entries: unknown, textOf: (entry: Entry) => unknown) =>
  Array.isArray(entries) ? entries.map(textOf).join(',') : '';

const mentionText = ({ user_id, group_id, name }: Entry) => {
  if (user_id) return `users-${user_id}`;
  // Pasted text that matched nobody comes back as a name.
  return group_id ? `groups-${group_id}` : (name ?? '');
};

/** Mentions are sent as a comma-separated string but come back as a list. */
const isMentionEdited = ({ name, value, saved }: ComparedField) => ({
  type: FieldType.mention,
  name,
  changed: value !== joined(saved, mentionText),
});

/** Data set entries are also sent as a string but come back as a list. */
const isDatasetSelectEdited = ({ name, value, saved }: ComparedField) => ({
  type: FieldType.datasetSelect,
  name,
  changed: value !== joined(saved, (entry) => entry.value),
});

const isTextAreaEdited = ({
  name,
  value,
  saved,
  isSuperAdmin,
}: ComparedField & Pick<ComparedForm, 'isSuperAdmin'>) => ({
  type: FieldType.textarea,
  name,
  changed: value !== saved && (isSuperAdmin || filterHTML(String(value)) !== saved),
});

const filesIn = (value: unknown) => (Array.isArray(value) ? value : []);

export function hasFormFieldsChanged({ state, saved, form, isSuperAdmin }: ComparedForm): boolean {
  const fields = Object.entries(state.content?.form ?? {}).map(([name, { value }]) => {
    const type = form?.fields.find((field) => field.name === name)?.type;
    if (!type || value === undefined) return { type: null, name, changed: false };
    const field = { name, value, saved: savedValue(saved, name) };
    switch (type) {
      case FieldType.mention:
        return isMentionEdited(field);
      case FieldType.datasetSelect:
        return isDatasetSelectEdited(field);
      case FieldType.prerequisites:
        return { type, name, changed: value !== joined(field.saved, (one) => one.alt_post_id) };
      case FieldType.metadata:
        return { type, name, changed: !isEqual(filledEntries(value), filledEntries(field.saved)) };
      case FieldType.textarea:
        return isTextAreaEdited({ ...field, isSuperAdmin });
      case FieldType.atoms:
      case FieldType.files:
      case FieldType.images:
      case FieldType.videoPrivate:
        return { type, name, changed: haveFilesChanged(filesIn(value), filesIn(field.saved)) };
      default:
        return { type, name, changed: !isEqual(value, field.saved) };
    }
  });
  if (!fields.some(({ changed }) => changed)) return false;
  // Logged so that support can see why a post counts as unsaved.
  console.log(
    'CHECK IF POST IS EDITED: form has changed',
    fields.map(({ name }) => name),
    fields.map(({ type }) => type),
  );
  return true;
}
