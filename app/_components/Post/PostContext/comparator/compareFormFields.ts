import type { Form } from 'app/vantor/hooks/forms/query/Form';
import { filterHTML } from 'lib/storedHTML/filterHTML';
import { fieldKinds } from '../../fieldTypes/fieldKinds';
import { plainValue } from '../../fieldTypes/valueRules';
import { savedValue } from '../savedValue';
import type { Compared } from './Compared';

export interface ComparedForm extends Compared {
  /** Null until it has loaded. */
  form: Form | null;
  /** A super admin's HTML is stored unfiltered; everybody else's is sanitised. */
  isSuperAdmin: boolean;
}

export function hasFormFieldsChanged({ state, saved, form, isSuperAdmin }: ComparedForm): boolean {
  const sanitize = isSuperAdmin ? (html: string) => html : filterHTML;
  const fields = Object.entries(state.content?.form ?? {}).map(([name, { value }]) => {
    const type = form?.fields.find((field) => field.name === name)?.type;
    if (!type || value === undefined) return { type: null, name, changed: false };
    const { isEdited } = fieldKinds[type]?.value ?? plainValue;
    return { type, name, changed: isEdited(value, savedValue(saved, name), sanitize) };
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
