import { uuid } from 'app/_helpers/uuid';
import { useForms } from 'app/vantor/hooks/forms/query/useForms';
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { type FolderForm, getSearchFormEntity } from './getSearchFormEntity';
import type { FolderRow, FormEntry } from './roomState';
import { usePostListDashboardOptions } from './Settings/usePostListDashboardOptions';

export interface RoomHelpers extends ReturnType<typeof usePostListDashboardOptions> {
  /** Reports the forms of the working copy's folders, which the view options depend on. */
  setFormsInUse: (forms: FormEntry[]) => void;
  /** Turns a template's folders, or new ones, into rows with local ids. */
  onAssignFolderIds: (folders: readonly { name?: string; form: FolderForm }[]) => FolderRow[];
  /** The forms that a folder may use. */
  formOptions: FormEntry[];
}

const RoomHelperContext = createContext<RoomHelpers | null>(null);

const onAssignFolderIds: RoomHelpers['onAssignFolderIds'] = (folders) =>
  folders.map((folder) => ({
    ...folder,
    id: uuid(),
    name: folder.name ?? '',
    form: getSearchFormEntity(folder.form),
  }));

/** Provides the choices of forms and views to one room editor or creator. */
export function RoomHelperContextProvider({ children }: { children: ReactNode }) {
  const { data: forms } = useForms();
  const [formsInUse, setFormsInUse] = useState<FormEntry[]>([]);
  const views = usePostListDashboardOptions({ forms: formsInUse });
  const formOptions = useMemo(
    () => forms.filter((form) => form.canCreateFolder).map((form) => getSearchFormEntity(form)),
    [forms],
  );
  const value = useMemo(
    () => ({ ...views, formOptions, setFormsInUse, onAssignFolderIds }),
    [views, formOptions],
  );
  return <RoomHelperContext value={value}>{children}</RoomHelperContext>;
}

/** Null outside the provider. */
export const useRoomHelperContext = () => useContext(RoomHelperContext);
