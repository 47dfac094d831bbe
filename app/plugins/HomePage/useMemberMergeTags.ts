import { primaryAddress } from 'app/vantor/hooks/user/primaryAddress';
import { useUser } from 'app/vantor/hooks/user/query/useUser';

/** What `{{email}}` and `{{displayName}}` stand for on a home page. */
export function useMemberMergeTags() {
  const { data: member } = useUser();
  return { email: primaryAddress(member), displayName: member?.displayName ?? '' };
}
