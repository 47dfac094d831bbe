/*
 * Holds the edited state of one group dialog and shares it through a React context. The provider
 * turns its group into a GroupState, useEditedRecord keeps the edits and the save, and the
 * components below read and change them through useGroupModalContext.
 */
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import type { Group } from 'app/vantor/hooks/groups/query/Group';
import { useFetchGroup } from 'app/vantor/hooks/groups/query/useGroup';
import { createContext, type ReactNode, useContext, useState } from 'react';
import { groupStateOf, maySave } from './groupState';

function useEditedGroup(group: Group | undefined) {
  const fetchGroup = useFetchGroup();
  // The initialiser runs on the first render only, so a group prop that changes later does not
  // replace the state the edits started from.
  const [opened] = useState(() => groupStateOf(group));
  const [groupId, setGroupId] = useState(group?.id);
  const { fields, edit, save, isSaving } = useEditedRecord(opened, {
    name: `group ${groupId ?? 'new'}`,
    editInstead: setGroupId,
    refresh: async () => {
      // Without a group id there is nothing to fetch, and the refresh gives undefined.
      const latest = groupId && (await fetchGroup(groupId));
      return latest ? groupStateOf(latest) : undefined;
    },
  });
  return { state: fields, setState: edit, save, isSaving, allowSave: maySave(fields) };
}

const GroupModalContext = createContext<ReturnType<typeof useEditedGroup> | undefined>(undefined);

interface GroupModalContextProviderProps {
  group?: Group;
  children: ReactNode;
}

export function GroupModalContextProvider({ group, children }: GroupModalContextProviderProps) {
  return <GroupModalContext value={useEditedGroup(group)}>{children}</GroupModalContext>;
}

export function useGroupModalContext() {
  const value = useContext(GroupModalContext);
  if (!value) throw new Error('useGroupModalContext needs a GroupModalContextProvider');
  return value;
}
