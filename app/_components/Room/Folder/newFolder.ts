import type { FormEntry } from '../roomState';

/** An unnamed folder with the given form, for `onAssignFolderIds`. */
export const newFolder = ({ label, type, typeSpecificProps }: FormEntry) => ({
  form: { id: Number(typeSpecificProps?.id), name: label, type },
});
