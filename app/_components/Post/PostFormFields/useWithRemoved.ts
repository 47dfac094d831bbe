import { useTranslation } from 'app/_translate/TranslationContext';
import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import type { RemovedField } from '../PostContext/types';

/** Removed fields stay where they were, so that the member can copy what they have entered. */
export function useWithRemoved(fields: FormField[], removed: Omit<RemovedField, 'value'>[] = []) {
  const { translate } = useTranslation();
  const all = [...fields];
  for (const { field, index } of removed) {
    const input = translate('removed_field', { name: field.label.input || field.name });
    all.splice(index, 0, { ...field, label: { ...field.label, input }, required: false });
  }
  return all;
}
