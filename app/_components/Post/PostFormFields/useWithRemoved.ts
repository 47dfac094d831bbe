import { useTranslation } from 'app/_translate/TranslationContext';
import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import type { FilledField } from '../PostContext/types';

/** Removed fields stay where they were, so that the member can copy what they have entered. */
export function useWithRemoved(fields: FormField[], removed: Omit<FilledField, 'value'>[] = []) {
  const { translate } = useTranslation();
  // A field that only administrators may fill in now is still part of the form.
  const all = fields.filter(({ id }) => !removed.some(({ field }) => field.id === id));
  for (const { field, index } of removed) {
    const input = translate('removed_field', { name: field.label.input || field.name });
    all.splice(index, 0, { ...field, label: { ...field.label, input }, required: false });
  }
  return all;
}
