import { faEnvelope, faTag } from '@fortawesome/free-solid-svg-icons';
import { LoadFailure } from 'app/_components/LoadFailure';
import { lazy } from 'app/_helpers/lazy';
import { Translate } from 'app/_translate';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { Skeleton } from 'lib/components/Skeleton';
import { Suspense } from 'react';
import { ModeType, useEditedProfile } from '../ProfileContext/EditedProfile';
import { useProfileContext } from '../ProfileContext/ProfileContext';
import { CustomFieldUserProfileAttribute } from './Attributes/CustomFieldUserProfileAttribute';
import { UserProfileAttribute } from './Attributes/UserProfileAttribute';

const ProfileEditForm = lazy(() => import('./ProfileEditForm'));
const placeholder = <Skeleton width="100%" height="12rem" />;

/** The member's profile fields: as rows, or as a form while editing. */
export function ProfileFormContents({ user }: { user: Profile }) {
  const { error, refetch } = useProfileContext().form;
  const { mode, formFields } = useEditedProfile();
  if (error) {
    return <LoadFailure error={error} labelId="part_not_shown" onRetry={refetch} />;
  }

  if (mode === ModeType.edit) {
    return (
      <Suspense fallback={placeholder}>
        <ProfileEditForm user={user} />
      </Suspense>
    );
  }
  return (
    <>
      <ProfileEmails emails={user.emails} />
      {formFields.map((field) => (
        <CustomFieldUserProfileAttribute key={field.name} field={field} user={user} />
      ))}
      {user.alias && (
        <UserProfileAttribute
          icon={faTag}
          label={<Translate id="tag" />}
          value={`@${user.alias}`}
        />
      )}
    </>
  );
}

function ProfileEmails({ emails }: Pick<Profile, 'emails'>) {
  const shown = emails.filter(({ valid, showInProfile }) => valid && showInProfile);
  if (!shown.length) return null;
  return (
    <UserProfileAttribute
      icon={faEnvelope}
      label={<Translate id="email" />}
      valueComponent={shown.map(({ id, address }) => <div key={id}>{address}</div>)}
    />
  );
}
