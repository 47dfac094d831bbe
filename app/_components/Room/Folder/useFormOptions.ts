import { useForms } from 'app/vantor/hooks/forms/query/useForms';
import { useMemo } from 'react';
import { getSearchFormEntity } from '../getSearchFormEntity';

/** The forms that a folder may use. */
export function useFormOptions() {
  const { data: forms } = useForms();
  return useMemo(
    () => forms.filter((form) => form.canCreateFolder).map((form) => getSearchFormEntity(form)),
    [forms],
  );
}
