import { adminRights } from 'app/_helpers/hooks/adminRights';
import type { AdminLevel } from 'app/types';

export interface Viewer {
  id: number;
  adminLevel: AdminLevel;
  syncUser: boolean;
}

export interface Account {
  id: number;
  adminLevel: AdminLevel;
  disabled: boolean;
  localAuth: boolean;
  email?: string | null;
  /** From `useUserAuthType`; undefined while it loads. */
  authType?: string;
}

function factsOf(viewer: Viewer | undefined, member: Account) {
  const { isTeamAdmin, isAppAdmin } = adminRights(viewer);
  const isOwn = viewer?.id === member.id;
  return {
    member,
    /** Any level but "none". */
    isAdmin: isTeamAdmin,
    isAppAdmin,
    isOwn,
    /** Administrators get the administrator's actions on their own profile too, not these. */
    isSelfService: isOwn && !isTeamAdmin,
    isSynced: Boolean(viewer?.syncUser),
  };
}

const RULES = {
  administer: ({ isAdmin }) => isAdmin,
  reactivate: ({ isAdmin, member }) => isAdmin && member.disabled,
  switchUser: ({ isAppAdmin, isOwn }) => isAppAdmin && !isOwn,
  setExternal: ({ isAdmin, member }) => isAdmin && member.adminLevel !== 'super',
  disable: ({ isAdmin, member }) => isAdmin && !member.disabled,
  resetTutorials: ({ isAdmin, isOwn }) => isAdmin || isOwn,
  logOut: ({ isAdmin }) => isAdmin,
  sendWelcomeEmail: ({ isAdmin, member }) => isAdmin && Boolean(member.email),
  setPassword: ({ isAdmin, isSelfService, member }) =>
    isSelfService || (isAdmin && member.authType === 'local'),
  sendPasswordReset: ({ isAdmin, member }) => isAdmin && member.localAuth && Boolean(member.email),
  seeNotLocalNotice: ({ isAdmin, member }) => isAdmin && !member.localAuth,
  deleteAccount: ({ isSelfService, isSynced, member }) =>
    isSelfService && !isSynced && !member.disabled,
  seeRole: ({ isAdmin, isOwn, member }) => (isAdmin || isOwn) && member.adminLevel !== 'super',
  changeRole: ({ isAppAdmin, member }) => isAppAdmin && member.adminLevel !== 'super',
} satisfies Record<string, (facts: ReturnType<typeof factsOf>) => boolean>;

export type AccountRight = keyof typeof RULES;

/** What the account tab offers a viewer for a member. The server has the last word. */
export function accountRights(viewer: Viewer | undefined, member: Account) {
  const facts = factsOf(viewer, member);
  return (right: AccountRight) => RULES[right](facts);
}

export const ACCOUNT_RIGHTS = Object.keys(RULES) as AccountRight[];
