import { useAppSettings } from 'lib/ui';
import { useMemo } from 'react';
import { useForm } from './useForm';

export interface ProfileFieldOption {
  /** The field's name. */
  value: string;
  label: string;
}

const systemAttributeOptions: ProfileFieldOption[] = [
  { label: 'Username', value: 'username' },
  { label: 'First name', value: 'first_name' },
  { label: 'Last name', value: 'last_name' },
  { label: 'User avatar URL', value: 'user_avatar_src' },
];

/** The attributes of every member, then the profile form's fields once it has loaded. */
export function useProfileFieldsDropdownOptions() {
  const { loading, error, data: form } = useForm({ formId: useAppSettings().profile_form_id });
  return useMemo(() => {
    const profileFieldsRaw = form?.fields ?? [];
    const options = profileFieldsRaw.map(({ name, label }) => ({
      value: name,
      label: label?.input ?? name,
    }));
    return { loading, error, data: [...systemAttributeOptions, ...options], profileFieldsRaw };
  }, [loading, error, form]);
}
