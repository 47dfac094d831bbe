import { uuid } from 'app/_helpers/uuid';
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { type FolderForm, getSearchFormEntity } from './getSearchFormEntity';
import type { FolderRow, FormEntry } from './roomState';
import { usePostListDashboardOptions } from './Settings/usePostListDashboardOptions';

export interface RoomHelpers extends ReturnType<typeof usePostListDashboardOptions> {
  /** Reports the forms of the working copy's folders, which the view options depend on. */
  setFormsInUse: (forms: FormEntry[]) => void;
  /** Turns a template's folders, or new ones, into rows with local ids. */
  onAssignFolderIds: (folders: readonly { name?: string; form: FolderForm }[]) => FolderRow[];
}

const RoomHelperContext = createContext<RoomHelpers | null>(null);

const onAssignFolderIds: RoomHelpers['onAssignFolderIds'] = (folders) =>
  folders.map((folder) => ({
    ...folder,
    id: uuid(),
    name: folder.name ?? '',
    form: getSearchFormEntity(folder.form),
  }));

/** Provides the choice of views to one room editor or creator. */
export function RoomHelperContextProvider({ children }: { children: ReactNode }) {
  const [formsInUse, setFormsInUse] = useState<FormEntry[]>([]);
  const views = usePostListDashboardOptions({ forms: formsInUse });
  const value = useMemo(() => ({ ...views, setFormsInUse, onAssignFolderIds }), [views]);
  return <RoomHelperContext value={value}>{children}</RoomHelperContext>;
}

/** Null outside the provider. */
export const useRoomHelperContext = () => useContext(RoomHelperContext);
