import type { DrawerEventHandler } from 'app/navigation/DrawerContext/drawerEvent';
import type { RightDrawerRequest } from 'app/navigation/DrawerContext/useRightDrawer';
import { useForm } from 'app/vantor/hooks/forms/query/useForm';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useMemberProfile } from 'app/vantor/hooks/user/query/useMemberProfile';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { useAppSettings } from 'lib/ui';
import { type ComponentType, createContext, type ReactNode, useContext } from 'react';

export interface ProfileProps {
  userId: string | number;
  /** Passed in, since a dialog renders outside the drawer's context. */
  toggleRightDrawer?: (request?: RightDrawerRequest) => DrawerEventHandler;
}

function useProfile({ userId, toggleRightDrawer }: ProfileProps) {
  const { data: user, loading, error, refetch } = useMemberProfile(userId);
  const { profile_form_id } = useAppSettings();
  // Asked for by the settings' id first, so that it arrives together with the profile.
  const form = useForm({ formId: user?.form?.id ?? profile_form_id, revalidate: true });
  const isOwnProfile = useUser().data?.id === parseId(userId);
  const { isTeamAdmin } = useGetMyUserAdminLevel();
  return {
    user,
    loading,
    error,
    refetch,
    form,
    toggleRightDrawer,
    isOwnProfile,
    /** The viewer may edit the profile and sees its settings tabs. */
    allowEdit: isOwnProfile || isTeamAdmin,
  };
}

const ProfileContext = createContext<ReturnType<typeof useProfile> | null>(null);

type ProviderProps = ProfileProps & { children: ReactNode };

function Provider({ children, ...props }: ProviderProps) {
  return <ProfileContext value={useProfile(props)}>{children}</ProfileContext>;
}

/** Holds one member's profile. Another member starts afresh. */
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
