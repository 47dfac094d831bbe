import type { MemberEmail } from './optimisticEmails';
import { useSetHideEmailInProfile } from './useSetHideEmailInProfile';
import { useSetShowEmailInProfile } from './useSetShowEmailInProfile';

/** Shows a hidden address or hides a shown one. Ignores calls while a request is in flight. */
export function useToggleShowEmailInProfile({
  userId,
  email,
}: {
  userId: number;
  email: MemberEmail;
}) {
  const show = useSetShowEmailInProfile({ userId });
  const hide = useSetHideEmailInProfile({ userId });
  const loading = show.loading || hide.loading;
  const toggle = email.showInProfile ? hide.setHideEmailInProfile : show.setShowEmailInProfile;
  const toggleShowEmailInProfile = () => (loading ? undefined : toggle(email.address));
  return { toggleShowEmailInProfile, loading };
}
