import type { FormField } from 'app/vantor/hooks/forms';

/** Props of every field component, whether in a post, a profile or a preview. */
export interface FieldProps extends Pick<FormField, 'name' | 'label'>, Partial<Choices> {
  /** The saved post's value for this field, or null. Some editors get the edited value instead. */
  savedValue: unknown;
  /** A new post's prefilled value for this field, or null. */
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

/** The props that most editors need, so that they also work outside a post. */
export type EditorProps = Pick<
  FieldProps,
  'label' | 'savedValue' | 'onChange' | 'options' | 'required'
>;
