import type { Actor } from '../context';
import { groupChanged } from '../groups/groupChanged';
import { isEmailAddress } from '../mail';
import { isOrdinaryAccount } from '../members/accountAccess';
import { disableAccount } from '../members/disableAccount';
import { beforeWriting } from '../members/replacedValues';
import { nameOrPictureChanged } from '../menu/menuChanged';
import { addMember } from '../newMember';
import { isTextField } from '../profileFields';
import type { Store } from '../store';
import type { DirectoryUser } from '../store/directories';
import type { DirectorySync } from '../store/directorySync';
import { type Group, membersOfGroup } from '../store/groups';
import { findMemberByLogin, type Member } from '../store/members';
import { isSameName, isWithin } from './distinguishedName';
import { isExcluded } from './isExcluded';

/** Whether no sync keeps this member up to date any more. */
const isOrphan = ({ directorySyncs }: Store, { id, syncUser }: Member) =>
  syncUser &&
  !directorySyncs.find(({ deleted, accounts }) => !deleted && [...accounts.values()].includes(id));

const hasRequiredValues = ({ attributes }: DirectoryUser, { userAttributes }: DirectorySync) =>
  userAttributes.every(({ required, syncKey }) => !required || attributes[syncKey]);

/** Lets the accounts of renamed directory users go on under the new name. */
function followRenames(store: Store, { accounts }: DirectorySync, users: DirectoryUser[]) {
  const usernames = new Set(users.map(({ username }) => username));
  for (const [username, id] of [...accounts]) {
    if (usernames.has(username)) continue;
    const renamed = users.find(
      (user) => !accounts.has(user.username) && findMemberByLogin(store, user.email)?.id === id,
    );
    if (!renamed) continue;
    accounts.delete(username);
    accounts.set(renamed.username, id);
  }
}

/**
 * The member for a directory user: theirs since an earlier run, an orphaned one, or a new one.
 * Required values matter for newcomers only: a misspelt key must not lock everybody out.
 */
function memberFor({ store }: Actor, sync: DirectorySync, user: DirectoryUser): Member | undefined {
  const own = store.members.get(sync.accounts.get(user.username) ?? 0);
  if (own) return own;
  if (!hasRequiredValues(user, sync)) return undefined;
  const namesake = findMemberByLogin(store, user.username) ?? findMemberByLogin(store, user.email);
  if (namesake) return isOrphan(store, namesake) ? namesake : undefined;
  if (!isEmailAddress(user.email)) return undefined;
  const server = store.authServers.get(sync.authServerId ?? 0);
  const member = addMember(store, user.email, {
    username: user.username,
    authType: server?.type ?? 'local',
    external: false,
    syncUser: true,
  });
  beforeWriting(null, member, ['username']);
  return member;
}

/** Fills the member's name, picture and profile fields from the mapped attributes. */
function applyAttributes(actor: Actor, sync: DirectorySync, member: Member, user: DirectoryUser) {
  const { store } = actor;
  const before = { ...member };
  for (const { profileFormKey, syncKey, required } of sync.userAttributes) {
    const value = user.attributes[syncKey];
    if (value === undefined || (required && !value)) continue;
    beforeWriting(null, member, [profileFormKey]);
    if (profileFormKey === 'username') {
      if (value && !findMemberByLogin(store, value)) member.username = value;
    } else if (profileFormKey === 'first_name') member.firstName = value;
    else if (profileFormKey === 'last_name') member.lastName = value;
    else if (profileFormKey === 'user_avatar_src') member.avatarSrc = value;
    else if (isTextField(store, profileFormKey)) {
      member.customFormFields[profileFormKey] = { name: profileFormKey, value };
    }
  }
  const { firstName, lastName, avatarSrc } = member;
  const isRenamed = firstName !== before.firstName || lastName !== before.lastName;
  if (isRenamed) member.displayName = `${firstName} ${lastName}`.trim() || member.username;
  if (isRenamed || avatarSrc !== before.avatarSrc) nameOrPictureChanged(actor, member.id);
}

/** Members whom the directory no longer has, or whose sync is gone, as far as the sync removes them. */
function leavers(store: Store, sync: DirectorySync, present: Map<Member, DirectoryUser>) {
  const { skipDeleteLocalUsersNoLongerOnRemote, skipDeleteOrphanedLocalUsers } = sync.settings;
  const missing = store.members
    .pick([...sync.accounts.values()])
    .filter((member) => !present.has(member));
  return [
    ...(skipDeleteLocalUsersNoLongerOnRemote ? [] : missing),
    ...(skipDeleteOrphanedLocalUsers ? [] : store.members.filter((one) => isOrphan(store, one))),
  ];
}

const isInGroup = ({ unit, groups }: DirectoryUser, { groupDN, isOUGroup }: SyncedGroup) =>
  isOUGroup ? isWithin(unit, groupDN) : groups.some((name) => isSameName(name, groupDN));

type SyncedGroup = NonNullable<Group['syncSetting']>;

/** Makes these the group's members, apart from accounts that a directory may not change. */
function setMembers(actor: Actor, group: Group, wanted: Set<Member>) {
  const { store } = actor;
  const current = new Set(membersOfGroup(store, group));
  const left = [...current].filter((one) => !wanted.has(one) && isOrdinaryAccount(store, one));
  const joined = [...wanted].filter((one) => !current.has(one));
  if (left.length + joined.length === 0) return;
  for (const member of left) member.groupIds = member.groupIds.filter((id) => id !== group.id);
  for (const { groupIds } of joined) groupIds.push(group.id);
  groupChanged(
    actor,
    group,
    [...left, ...joined].map(({ id }) => id),
  );
}

/**
 * Creates, updates and disables members so that they match the directory, and gives the sync's
 * groups their members. Accounts with rights of their own are left alone: whoever edits the
 * directory must not get into them.
 */
export function syncMembers(actor: Actor, sync: DirectorySync, users: DirectoryUser[]): void {
  const { store } = actor;
  followRenames(store, sync, users);
  const present = new Map<Member, DirectoryUser>();
  for (const user of users.filter((one) => !isExcluded(one, sync))) {
    const member = memberFor(actor, sync, user);
    if (!member || !isOrdinaryAccount(store, member)) continue;
    present.set(member, user);
    sync.accounts.set(user.username, member.id);
    applyAttributes(actor, sync, member, user);
    if (store.leftDirectory.delete(member.id)) member.disabled = false;
  }

  for (const member of leavers(store, sync, present)) {
    if (member.disabled || !isOrdinaryAccount(store, member)) continue;
    disableAccount(actor, member);
    store.leftDirectory.add(member.id);
  }

  for (const group of store.groups.all()) {
    if (group.type === 'system') {
      setMembers(actor, group, new Set([...membersOfGroup(store, group), ...present.keys()]));
    }
    const { syncSetting } = group;
    if (group.type !== 'sync' || syncSetting?.syncSettingId !== sync.id) continue;
    const wanted = [...present].filter(([, user]) => isInGroup(user, syncSetting));
    setMembers(actor, group, new Set(wanted.map(([member]) => member)));
  }
}
