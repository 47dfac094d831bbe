import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { useHistory } from 'app/_helpers/history';
import type { Form } from 'app/vantor/hooks/forms/query/Form';
import { useRefreshForm } from 'app/vantor/hooks/forms/query/useForm';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { useFetchMemberProfile } from 'app/vantor/hooks/user/query/useMemberProfile';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { profileFieldsOf } from './profileFields';

export const ModeType = { view: 'view', edit: 'edit' } as const;
export type ModeType = keyof typeof ModeType;

/** The fields of the profiles' form that a member gets to see, also in their own profile. */
const visibleFields = (form: Form | undefined, isAppAdmin: boolean) =>
  form?.fields.filter(({ security }) => isAppAdmin || security === 'all');

interface EditedProfileProps {
  user: Profile;
  /** Missing if it could not be loaded. */
  form?: Form;
}

function useProfileState({ user, form }: EditedProfileProps) {
  const [isEditing, setEditing] = useState<boolean>();
  const fetchProfile = useFetchMemberProfile();
  const refreshForm = useRefreshForm(user.form?.id);
  const { isAppAdmin } = useGetMyUserAdminLevel();
  const formFields = useMemo(() => visibleFields(form, isAppAdmin) ?? [], [form, isAppAdmin]);
  const stored = useMemo(() => profileFieldsOf(user, formFields), [user, formFields]);
  const refresh = async () => {
    const [newest, newestForm] = await Promise.all([fetchProfile(user.id), refreshForm()]);
    return newest && profileFieldsOf(newest, visibleFields(newestForm, isAppAdmin) ?? formFields);
  };
  const record = useEditedRecord(stored, {
    name: `profile ${user.id}`,
    within: useHistory().location.pathname,
    refresh: isEditing ? refresh : undefined,
  });
  // Edits that were kept when the last session ended are shown at once.
  if (isEditing === undefined) setEditing(record.isEdited);
  const mode: ModeType = isEditing ? ModeType.edit : ModeType.view;
  return { ...record, formFields, mode, setMode: (next: ModeType) => setEditing(next === 'edit') };
}

const EditedProfileContext = createContext<ReturnType<typeof useProfileState> | null>(null);

/** Holds the edits of a profile while the member looks at its other tabs. */
export function EditedProfileProvider({
  children,
  ...props
}: EditedProfileProps & { children: ReactNode }) {
  return <EditedProfileContext value={useProfileState(props)}>{children}</EditedProfileContext>;
}

export function useEditedProfile() {
  const context = useContext(EditedProfileContext);
  if (!context) throw new Error('useEditedProfile needs an EditedProfileProvider');
  return context;
}
