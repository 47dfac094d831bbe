import { useUser } from 'app/vantor/hooks/user/query/useUser';

/** What `{{email}}` and `{{displayName}}` stand for on a home page. */
export function useMemberMergeTags() {
  const { data: member } = useUser();
  return { email: member?.email ?? '', displayName: member?.displayName ?? '' };
}
