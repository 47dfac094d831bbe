import type { FieldProps } from '../FieldProps';

/** An answer that readers can choose. */
export interface ViewerInputOption {
  value: string | number;
  label: string | number;
}

interface Choice {
  fieldOptions: FieldProps['options'];
  /** Uses the labels for result lists instead of those for the question. */
  isListLabel?: boolean;
}

/** The answer options in order. A missing label falls back to the value. */
export function getOptions({ fieldOptions, isListLabel = false }: Choice): ViewerInputOption[] {
  const { values, label, list_label } = fieldOptions ?? {};
  const labels = isListLabel ? list_label : label;
  if (!Array.isArray(values)) return [];
  return values.map((value, index) => ({
    value,
    label: (Array.isArray(labels) ? labels[index] : undefined) ?? value,
  }));
}
