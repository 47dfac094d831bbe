import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';

/** Props of every field component, whether in a post, a profile or a preview. */
export interface FieldProps extends Pick<FormField, 'name' | 'label'>, Partial<Choices> {
  /**
   * The post's value for this field, or null. An editor gets what it last passed to `onChange`, so
   * that it resumes from there when it mounts again.
   */
  savedValue: unknown;
  /** A new post's prefilled value for this field, or null. */
  preFilledValue?: unknown;
  /** What a picker last passed to `onChange` beside its value, which has ids but no names. */
  picks?: SearchEntity[];
  onChange: (value: unknown, picks?: SearchEntity[]) => void;
  /** Gets a value that the field starts with instead of `onChange`, since nobody has chosen it. */
  onPreset?: (value: unknown) => void;
  /** Which of the member's own data a text is, for the browser to fill in. */
  autoComplete?: string;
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
  'label' | 'savedValue' | 'picks' | 'onChange' | 'onPreset' | 'options' | 'required'
>;
