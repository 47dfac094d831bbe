import { FailureBanner } from 'app/_components/FailureBanner';
import { Translate } from 'app/_translate';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { EditedProfileProvider } from './ProfileContext/EditedProfile';
import { useProfileContext, withProfileContextProvider } from './ProfileContext/ProfileContext';
import { ProfileDetails } from './ProfileDetails/ProfileDetails';
import { UserSettingsEditMode } from './UserSettingsEditMode';

function ProfileBody() {
  const errorText = useErrorText();
  const { user, form, error, refetch, allowEdit } = useProfileContext();
  // A refetch, failed or not, must not unmount an open form.
  if (user && !form.loading) {
    return (
      <EditedProfileProvider user={user} form={form.data}>
        <Card>
          {allowEdit ? <UserSettingsEditMode user={user} /> : <ProfileDetails user={user} />}
        </Card>
      </EditedProfileProvider>
    );
  }
  if (error) {
    return (
      <FailureBanner error={error} onRetry={refetch}>
        {errorText(error)}
      </FailureBanner>
    );
  }
  return <Spinner isRelative size={40} text={<Translate id="profile_loading" />} />;
}

/** A member's profile, for the screen, the dialog and the details panes. */
export const UserSettings = withProfileContextProvider(ProfileBody);

const Card = styled.div`
  max-width: 40rem;
  margin: 0 auto;
  border-radius: 0.375rem;
  overflow: clip;
  background: ${white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${neutral(600)};
`;
