import type { Group } from 'app/vantor/hooks/groups/query/Group';
import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useContext,
  useMemo,
  useState,
} from 'react';
import { type GroupState, groupStateOf, maySave } from './groupState';

interface GroupModalContextValue {
  state: GroupState;
  setState: Dispatch<SetStateAction<GroupState>>;
  allowSave: boolean;
}

const GroupModalContext = createContext<GroupModalContextValue | undefined>(undefined);

interface GroupModalContextProviderProps {
  group?: Group;
  children: ReactNode;
}

/** Holds the edits. Later changes of the group are not taken over. */
export function GroupModalContextProvider({ group, children }: GroupModalContextProviderProps) {
  const [state, setState] = useState(() => groupStateOf(group));
  const value = useMemo(() => ({ state, setState, allowSave: maySave(state) }), [state]);
  return <GroupModalContext value={value}>{children}</GroupModalContext>;
}

export function useGroupModalContext() {
  const value = useContext(GroupModalContext);
  if (!value) throw new Error('useGroupModalContext needs a GroupModalContextProvider');
  return value;
}
