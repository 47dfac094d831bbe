import type { Store } from '.';

export type AdminLevel = 'none' | 'team' | 'app' | 'super';

export interface Email {
  id: number;
  address: string;
  valid: boolean;
  primary: boolean;
  showInProfile: boolean;
}

/** A badge as held by one member; the id is the award's own. */
export interface UserBadge {
  id: number;
  badgeId: number;
  showInProfile: boolean;
  deleted: boolean;
}

export interface Member {
  id: number;
  username: string;
  /** Absent for members whose identity provider signs them in. */
  password?: string;
  /** "local", or the kind of the identity provider. */
  authType: string;
  alias: string;
  firstName: string;
  lastName: string;
  displayName: string;
  adminLevel: AdminLevel;
  external: boolean;
  disabled: boolean;
  /** Kept up to date by a directory sync. */
  syncUser: boolean;
  avatarSrc: string | null;
  backgroundUrl: string | null;
  emails: Email[];
  groupIds: number[];
  badges: UserBadge[];
  /** Profile fields by name. */
  customFormFields: Record<string, { name: string; value: unknown }>;
  /** Language and region such as "de-DE"; none chosen means the organisation's first. */
  language: string | null;
  followedMemberIds: number[];
  /** Accounts that this member may switch to. */
  managedMemberIds: number[];
}

/** Administrators of the whole organisation. */
export function isAdministrator(member: Member): boolean {
  return member.adminLevel === 'app' || member.adminLevel === 'super';
}

/** Every address of a member as one text, the primary one first. */
export function joinedEmails({ emails }: Member): string {
  return [...emails]
    .sort((a, b) => Number(b.primary) - Number(a.primary))
    .map((email) => email.address)
    .join(',');
}

/** People sign in with their user name or any of their addresses, in any letter case. */
export function memberNamed(store: Store, name: unknown): Member | undefined {
  if (typeof name !== 'string') return undefined;
  const wanted = name.trim().toLowerCase();
  return store.members.find(
    ({ username, emails }) =>
      username.toLowerCase() === wanted ||
      emails.some(({ address }) => address.toLowerCase() === wanted),
  );
}
