import { useFormChoices } from 'app/vantor/hooks/forms/query/useFormChoices';
import { useMemo } from 'react';
import { getSearchFormEntity } from '../getSearchFormEntity';

/** The forms that a folder may use. */
export function useFormOptions() {
  const forms = useFormChoices();
  return useMemo(
    () => forms.filter((form) => form.canCreateFolder).map((form) => getSearchFormEntity(form)),
    [forms],
  );
}
