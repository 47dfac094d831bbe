import { faEnvelope, faTag } from '@fortawesome/free-solid-svg-icons';
import { LoadFailure } from 'app/_components/LoadFailure';
import { lazy } from 'app/_helpers/lazy';
import { Translate } from 'app/_translate';
import { useForm } from 'app/vantor/hooks/forms/query/useForm';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { Skeleton } from 'lib/components/Skeleton';
import { Suspense, useMemo } from 'react';
import { ModeType, useProfileContext } from '../ProfileContext/ProfileContext';
import { CustomFieldUserProfileAttribute } from './Attributes/CustomFieldUserProfileAttribute';
import { UserProfileAttribute } from './Attributes/UserProfileAttribute';
import { visibleFields } from './visibleFields';

const ProfileEditForm = lazy(() => import('./ProfileEditForm'));
const placeholder = <Skeleton width="100%" height="12rem" />;

/** The member's profile fields: as rows, or as a form while editing. */
export function ProfileFormContents({ user }: { user: Profile }) {
  const { mode } = useProfileContext();
  const { isAppAdmin } = useGetMyUserAdminLevel();
  const formId = user.form?.id;
  const { data: form, loading, error, refetch } = useForm({ formId, revalidate: true });
  const fields = useMemo(() => visibleFields(form, isAppAdmin) ?? [], [form, isAppAdmin]);
  if (loading) return placeholder;
  if (error) {
    return <LoadFailure error={error} labelId="part_not_shown" onRetry={refetch} />;
  }

  if (mode === ModeType.edit) {
    return (
      <Suspense fallback={placeholder}>
        <ProfileEditForm user={user} fields={fields} />
      </Suspense>
    );
  }
  return (
    <>
      <ProfileEmails emails={user.emails} />
      {fields.map((field) => (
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
