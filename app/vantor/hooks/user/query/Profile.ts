import type { profileDetailsFieldsFragment } from 'app/vantor/gql/generated/operations';

/** A member's full profile. */
export interface Profile extends Omit<profileDetailsFieldsFragment, 'customFormFields'> {
  /** The values of the profile form, by field name. */
  customFormFields: Record<string, { value: unknown } | undefined> | null;
}
