import type { FormEntry } from './roomState';

/** The forms of a room's or a template's folders have no name. */
export interface FolderForm {
  id: number;
  type?: string | null;
  name?: string | null;
}

export const getSearchFormEntity = (form: FolderForm, label = form.name): FormEntry => ({
  __typename: 'SearchEntity',
  id: `form-${form.id}`,
  label: label ?? '',
  type: form.type,
  typeSpecificProps: { ...form },
});
