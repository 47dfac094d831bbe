import type { FormField } from 'app/vantor/hooks/forms';

/** What every kind of field gets for one field of a form, in a post, a profile or a preview. */
export interface FieldProps extends Pick<FormField, 'name' | 'label'>, Partial<Choices> {
  /** What the saved post holds in this field, or null. */
  savedValue: unknown;
  /** What a new post starts with in this field, or null. */
  preFilledValue?: unknown;
  onChange: (value: unknown) => void;
  padded?: boolean;
  /** Events offer reminders where their readers can answer. */
  showReminders?: boolean;
}

type Choices = Pick<
  FormField,
  'id' | 'values' | 'options' | 'required' | 'validationRegex' | 'security'
>;
