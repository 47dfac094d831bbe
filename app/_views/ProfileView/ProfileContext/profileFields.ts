import { rowValue } from 'app/_components/Post/fieldTypes/DatasetSelect/offeredRows';
import { FieldType } from 'app/_components/Post/fieldTypes/FieldType';
import { fieldKinds } from 'app/_components/Post/fieldTypes/fieldKinds';
import {
  joinMentions,
  mentionEntries,
} from 'app/_components/Post/fieldTypes/Mention/mentionEntries';
import { plainValue } from 'app/_components/Post/fieldTypes/valueRules';
import type { FilledField } from 'app/_components/Post/PostContext/types';
import { isEqual } from 'app/_helpers/isEqual';
import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { getSearchDataEntity } from 'app/vantor/hooks/search/searchEntities';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';

/** What the form of a profile edits. */
export interface ProfileFields {
  firstName: string;
  lastName: string;
  /** By `keyOf` the field, with what was entered in fields that the form has lost since. */
  customFormFields: Record<string, FilledField>;
}

/** A field that was removed and its successor may have the same name. */
export const keyOf = ({ name, type }: FormField) => `${name} ${type}`;

interface Picker {
  entriesOf: (saved: unknown) => SearchEntity[];
  join: (entries: SearchEntity[]) => string;
}

/** Picks are sent as one text. They are edited as entries, so that a colleague's merge with them. */
const pickers: Partial<Record<string, Picker>> = {
  [FieldType.mention]: { entriesOf: mentionEntries, join: joinMentions },
  [FieldType.datasetSelect]: {
    entriesOf: (saved) => (Array.isArray(saved) ? saved.map(getSearchDataEntity) : []),
    join: (entries) => entries.map(rowValue).join(','),
  },
};

/** Either picks or another value. */
export const enteredIn = (filled?: FilledField) => filled?.picks ?? filled?.value;

export const profileFieldsOf = (
  { firstName, lastName, customFormFields }: Profile,
  fields: FormField[],
): ProfileFields => ({
  firstName,
  lastName,
  customFormFields: Object.fromEntries(
    fields.map((field, index): [string, FilledField] => {
      const saved = customFormFields?.[field.name]?.value ?? null;
      const picks = pickers[field.type]?.entriesOf(saved);
      const value = picks ? null : (fieldKinds[field.type]?.value ?? plainValue).asSent(saved);
      return [keyOf(field), { field, index, value, picks }];
    }),
  ),
});

/** What was entered in fields that the form no longer has. */
export function leftOut({ customFormFields }: ProfileFields, fields: FormField[]) {
  const keys = fields.map(keyOf);
  return Object.values(customFormFields).filter(
    (filled) =>
      !keys.includes(keyOf(filled.field)) &&
      !fieldKinds[filled.field.type]?.value.isEmpty(enteredIn(filled)),
  );
}

/** The changed values of the form's fields by name, or nothing if there are none. */
export function changedValues(edited: ProfileFields, stored: ProfileFields) {
  const changed = Object.entries(stored.customFormFields).flatMap(([key, before]) => {
    const now = edited.customFormFields[key];
    if (!now || isEqual(enteredIn(now), enteredIn(before))) return [];
    const { field, value, picks } = now;
    return [[field.name, picks ? pickers[field.type]?.join(picks) : value]];
  });
  return changed.length ? Object.fromEntries(changed) : undefined;
}
