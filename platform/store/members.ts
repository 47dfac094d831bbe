import type { Store } from '.';

export type AdminLevel = 'none' | 'team' | 'app' | 'super';

export interface Email {
  id: number;
  address: string;
  valid: boolean;
  primary: boolean;
  showInProfile: boolean;
}

/** A badge awarded to one member. The id identifies the award, not the badge. */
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
  /** What others had entered where the member has written something since, by attribute. */
  replacedValues: Map<string, unknown>;
  /** A locale such as "de-DE"; null means the organisation's first language. */
  language: string | null;
  followedMemberIds: number[];
  /** Accounts that this member may switch to. */
  managedMemberIds: number[];
}

/** Administrators of the whole organisation. */
export function isAdministrator(member: Member): boolean {
  return member.adminLevel === 'app' || member.adminLevel === 'super';
}

export const byDisplayName = (a: Member, b: Member) => a.displayName.localeCompare(b.displayName);

/** The test behind the search box of a dashboard's member list. */
export const nameContains = ({ displayName, alias }: Member, search?: string | null) =>
  `${displayName} ${alias}`.toLowerCase().includes(search?.trim().toLowerCase() ?? '');

export const SUPPORT_ALIAS = 'appsupport';

/** Support staff are identified by their handle, not by an admin level. */
export const isSupport = ({ alias }: Member) => alias.toLowerCase() === SUPPORT_ALIAS;

/** Team administrators edit every member's profile too. */
export function mayEditProfile(editor: Member, owner: Member): boolean {
  return editor.id === owner.id || isTeamAdministrator(editor);
}

/** Administrators of any level. They manage members' accounts. */
export const isTeamAdministrator = ({ adminLevel }: Member) => adminLevel !== 'none';

/** Entries hidden from a profile are visible only to that member and to administrators. */
export function shownTo<Entry extends { showInProfile: boolean }>(
  viewer: Member,
  owner: Member,
  entries: Entry[],
): Entry[] {
  if (viewer.id === owner.id || isAdministrator(viewer)) return entries;
  return entries.filter(({ showInProfile }) => showInProfile);
}

/** Team administrators manage addresses, so they see the hidden ones too. */
export const emailsShownTo = (viewer: Member, owner: Member) =>
  isTeamAdministrator(viewer) ? owner.emails : shownTo(viewer, owner, owner.emails);

/** The email addresses that the viewer may see, comma-separated, the primary one first. */
export function joinedEmails(viewer: Member, owner: Member): string {
  return [...emailsShownTo(viewer, owner)]
    .sort((a, b) => Number(b.primary) - Number(a.primary))
    .map((email) => email.address)
    .join(',');
}

/** Of some addresses that are no longer tied to members, those that the viewer may see. */
export function addressesShownTo({ members }: Store, viewer: Member, addresses: string[]) {
  if (isTeamAdministrator(viewer)) return addresses;
  const shown = members.all().flatMap((owner) => emailsShownTo(viewer, owner));
  return addresses.filter((one) => shown.some(({ address }) => address === one));
}

/**
 * The address that notifications go to. Mails that a member asked for, such as password links, also
 * go to suppressed addresses.
 */
export const notifiableEmail = ({ suppressedEmails }: Store, { emails }: Member) =>
  emails.find(({ id, primary, valid }) => primary && valid && !suppressedEmails.has(id));

/** Finds a member by username or any of their verified addresses, case-insensitively. */
export function findMemberByLogin(store: Store, name: unknown): Member | undefined {
  if (typeof name !== 'string') return undefined;
  const wanted = name.trim().toLowerCase();
  return store.members.find(
    ({ username, emails }) =>
      username.toLowerCase() === wanted ||
      emails.some(({ address, valid }) => valid && address.toLowerCase() === wanted),
  );
}

/**
 * For signing in only: a newcomer may also use their first address before verifying it, as long as
 * nobody else has. It proves nothing, so don't find the recipient of an invitation this way.
 */
export function findMemberSigningIn(store: Store, name: unknown): Member | undefined {
  if (typeof name !== 'string') return undefined;
  const isWanted = ({ address, primary }: Email) =>
    primary && address.toLowerCase() === name.trim().toLowerCase();
  return (
    findMemberByLogin(store, name) ?? store.members.find(({ emails }) => emails.some(isWanted))
  );
}
