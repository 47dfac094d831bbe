/*
 * Derives the administrator's rights from the signed-in member's record; `adminRights` also
 * receives undefined while there is none.
 */
import { adminRights } from 'app/_helpers/hooks/adminRights';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useMemo } from 'react';

/** What the signed-in member may administer. */
export function useGetMyUserAdminLevel() {
  const { data } = useUser();
  return useMemo(() => adminRights(data), [data]);
}
