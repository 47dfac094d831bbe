import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import type { ExtraFieldProps, Filters, FilterValue } from '../SearchContext/searchState';

/** Props of every filter widget. Most read their active value only on mount. */
export interface SearchFieldProps extends Pick<FormField, 'name' | 'values' | 'options'> {
  label: string | Pick<FormField['label'], 'search'>;
  onChange: (change: { name: string; value: FilterValue }) => void;
  activeFields: Filters;
  extraFieldProps: ExtraFieldProps;
}

/** Milliseconds after the last keystroke until a typed filter is applied. */
export const TYPING_DELAY = 600;

export const labelOf = ({ label }: SearchFieldProps) =>
  typeof label === 'string' ? label : (label.search ?? '');

export const activeTextOf = ({ activeFields, name }: SearchFieldProps) =>
  String(activeFields.get(name) || '');
