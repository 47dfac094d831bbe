import type { adminRights } from 'app/_helpers/hooks/adminRights';

/** The admin level that a route requires. Without one it is open to every signed-in member. */
export const RouteAccessLevel = { appAdmin: 'appAdmin', superAdmin: 'superAdmin' } as const;
export type RouteAccessLevel = keyof typeof RouteAccessLevel;

type Rights = Pick<ReturnType<typeof adminRights>, 'isAppAdmin' | 'isSuperAdmin'>;

export function canAccess({ isAppAdmin, isSuperAdmin }: Rights, acl?: RouteAccessLevel) {
  if (acl === RouteAccessLevel.superAdmin) return isSuperAdmin;
  return acl === RouteAccessLevel.appAdmin ? isAppAdmin : true;
}
