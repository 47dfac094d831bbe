import type { AdminLevel } from 'app/types';

const APP_ADMIN: readonly (AdminLevel | undefined)[] = ['super', 'app'];
const TEAM_ADMIN: readonly (AdminLevel | undefined)[] = [...APP_ADMIN, 'team'];
const SUPPORT_ALIAS = 'appsupport';

/** A member's admin rights; all false until the member has loaded. */
export function adminRights(member?: { adminLevel: AdminLevel; alias?: string | null } | null) {
  const adminLevel = member?.adminLevel;
  return {
    adminLevel,
    isSuperAdmin: adminLevel === 'super',
    isAppAdmin: APP_ADMIN.includes(adminLevel),
    isTeamAdmin: TEAM_ADMIN.includes(adminLevel),
    /** The platform's support staff, whatever the level. */
    isAppSupport: member?.alias?.toLowerCase() === SUPPORT_ALIAS,
  };
}
