import { filterHTML } from 'lib/storedHTML/filterHTML';
import { fieldKinds } from '../../fieldTypes/fieldKinds';
import { plainValue } from '../../fieldTypes/valueRules';
import { isPreset } from '../presets';
import { savedValue } from '../savedValue';
import type { Compared } from './Compared';

export interface ComparedForm extends Compared {
  /** A super admin's HTML is stored unfiltered; everybody else's is sanitised. */
  isSuperAdmin: boolean;
}

/** The fields whose value differs from the saved one, presets included. */
export function editedFields({ state, saved, isSuperAdmin }: ComparedForm) {
  const sanitize = isSuperAdmin ? (html: string) => html : filterHTML;
  return Object.entries(state.content?.form ?? {}).flatMap(([name, { value }]) => {
    const type = state.form?.fields.find((field) => field.name === name)?.type;
    if (!type || value === undefined) return [];
    const rules = fieldKinds[type]?.value ?? plainValue;
    return rules.isEdited(value, savedValue(saved, name), sanitize)
      ? [{ name, type, value, rules }]
      : [];
  });
}

export function hasFormFieldsChanged(compared: ComparedForm): boolean {
  const fields = editedFields(compared).filter(({ name }) => !isPreset(compared.state, name));
  if (!fields.length) return false;
  // Logged so that support can see why a post counts as unsaved.
  console.log(
    'CHECK IF POST IS EDITED: form has changed',
    fields.map(({ name }) => name),
    fields.map(({ type }) => type),
  );
  return true;
}
