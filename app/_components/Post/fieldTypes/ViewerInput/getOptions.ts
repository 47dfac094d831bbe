import type { FieldProps } from '../FieldProps';

/** An answer that readers can choose. */
export interface ViewerInputOption {
  value: string | number;
  label: string | number;
}

interface Choice {
  fieldOptions: FieldProps['options'];
  /** Takes the words in which results are told, not those of the question. */
  isListLabel?: boolean;
}

/** The answers in their order; an answer without a label is its own. */
export function getOptions({ fieldOptions, isListLabel = false }: Choice): ViewerInputOption[] {
  const { values, label, list_label } = fieldOptions ?? {};
  const labels = isListLabel ? list_label : label;
  if (!Array.isArray(values)) return [];
  return values.map((value, index) => ({
    value,
    label: (Array.isArray(labels) ? labels[index] : undefined) ?? value,
  }));
}
