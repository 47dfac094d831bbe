import { useHistory } from 'app/_helpers/history';
import { useKeptWork } from 'app/_helpers/unsavedWork/keptWork';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import type { DrawerEventHandler } from 'app/navigation/DrawerContext/drawerEvent';
import type { RightDrawerRequest } from 'app/navigation/DrawerContext/useRightDrawer';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useMemberProfile } from 'app/vantor/hooks/user/query/useMemberProfile';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useReducer,
  useState,
} from 'react';
import { type ProfileState, profileReducer } from './profileReducer';

export const ModeType = { view: 'view', edit: 'edit' } as const;
export type ModeType = keyof typeof ModeType;

export interface ProfileProps {
  userId: string | number;
  /** Passed in, since a dialog renders outside the drawer's context. */
  toggleRightDrawer?: (request?: RightDrawerRequest) => DrawerEventHandler;
}

function useProfileState({ userId, toggleRightDrawer }: ProfileProps) {
  const { data: user, loading, error, refetch } = useMemberProfile(userId);
  const isOwnProfile = useUser().data?.id === parseId(userId);
  const { isTeamAdmin } = useGetMyUserAdminLevel();
  const name = `profile ${userId}`;
  const kept = useKeptWork<ProfileState>(name, { firstName: '', lastName: '' });
  const [mode, setMode] = useState<ModeType>(kept ? ModeType.edit : ModeType.view);
  const [state, dispatch] = useReducer(profileReducer, kept ?? {});
  const { pathname } = useHistory().location;
  const hasEdits = mode === ModeType.edit && Object.keys(state).length > 0;
  useUnsavedWork(hasEdits, { within: pathname, keep: { name, read: () => state } });
  return {
    user,
    loading,
    error,
    refetch,
    mode,
    setMode,
    state,
    dispatch,
    toggleRightDrawer,
    isOwnProfile,
    /** The viewer may edit the profile and sees its settings tabs. */
    allowEdit: isOwnProfile || isTeamAdmin,
  };
}

const ProfileContext = createContext<ReturnType<typeof useProfileState> | null>(null);

type ProviderProps = ProfileProps & { children: ReactNode };

function Provider({ children, ...props }: ProviderProps) {
  return <ProfileContext value={useProfileState(props)}>{children}</ProfileContext>;
}

/** Holds one member's profile and its unsaved edits. Another member starts afresh. */
const ProfileContextProvider = (props: ProviderProps) => (
  <Provider key={parseId(props.userId)} {...props} />
);

export function useProfileContext() {
  const context = useContext(ProfileContext);
  if (!context) throw new Error('useProfileContext needs a ProfileContextProvider');
  return context;
}

export function withProfileContextProvider(Component: ComponentType<ProfileProps>) {
  return (props: ProfileProps) => (
    <ProfileContextProvider {...props}>
      <Component {...props} />
    </ProfileContextProvider>
  );
}
