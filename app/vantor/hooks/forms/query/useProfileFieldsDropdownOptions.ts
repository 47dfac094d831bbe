import { useTranslation } from 'app/_translate/TranslationContext';
import { useAppSettings } from 'lib/ui';
import { useMemo } from 'react';
import { useForm } from './useForm';

export interface ProfileFieldOption {
  /** The field's name. */
  value: string;
  label: string;
}

const systemAttributeOptions = [
  { labelId: 'profile_username', value: 'username' },
  { labelId: 'profile_first_name', value: 'first_name' },
  { labelId: 'profile_last_name', value: 'last_name' },
  { labelId: 'profile_avatar_url', value: 'user_avatar_src' },
] as const;

/** The attributes of every member, then the profile form's fields once it has loaded. */
export function useProfileFieldsDropdownOptions() {
  const { translate } = useTranslation();
  const { loading, error, data: form } = useForm({ formId: useAppSettings().profile_form_id });
  return useMemo(() => {
    const profileFieldsRaw = form?.fields ?? [];
    const options = profileFieldsRaw.map(({ name, label }) => ({
      value: name,
      label: label?.input ?? name,
    }));
    const systemOptions = systemAttributeOptions.map(
      ({ labelId, value }): ProfileFieldOption => ({ label: translate(labelId), value }),
    );
    return { loading, error, data: [...systemOptions, ...options], profileFieldsRaw };
  }, [loading, error, form, translate]);
}
