/*
 * Compares the profile fields with the names of the rules being edited: with the fields company
 * and location and a rule for location, only company is still available.
 */
import { useProfileFieldsDropdownOptions } from 'app/vantor/hooks/forms/query/useProfileFieldsDropdownOptions';
import { useGroupModalContext } from '../GroupModalContext';

/** The profile fields, each of which only one rule can use. */
export function useAvailableProfileAttributes() {
  const { userAttributes } = useGroupModalContext().state;
  const { data: profileAttributes } = useProfileFieldsDropdownOptions();
  // Holds the names of event and course rules too.
  const userAttributesInUse = userAttributes.map(({ name }) => name);
  return {
    profileAttributes,
    userAttributesInUse,
    availableAttributes: profileAttributes.filter(
      ({ value }) => !userAttributesInUse.includes(value),
    ),
  };
}
