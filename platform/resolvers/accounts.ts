/*
 * Resolves the administration of accounts: passwords, sign-in mails, levels, group membership,
 * copied permissions and invitations. A mutation on an account first obtains the member through an
 * access check, administeredAccount or, where people may act for themselves,
 * ownOrAdministeredAccount. Checks on the input follow, and the changes are then made on the
 * member object itself, which is also the answer in many cases. Keep that order when adding a
 * step, since an error thrown after a write leaves the write in place. The work on groups,
 * sessions and invitations is delegated to the members modules.
 */
import type { Context } from '../context';
import { badInput, failure, forbidden, found, foundMember } from '../guards';
import {
  administeredAccount,
  outranks,
  ownOrAdministeredAccount,
  requireMayGiveRole,
} from '../members/accountAccess';
import { disableAccount, signOutEverywhere } from '../members/disableAccount';
import { editableGroup, joinGroup, leaveGroup } from '../members/groupMembership';
import { inviteMembers } from '../members/inviteMembers';
import { menuChanged } from '../menu/menuChanged';
import { pageOf } from '../paging';
import {
  isAcceptablePassword,
  mailPasswordLink,
  SHORTEST_PASSWORD,
  setPassword,
} from '../passwords';
import { changeMembership, giveRole } from '../rooms/membership';
import { roomToInviteInto } from '../rooms/roomAccess';
import { containsWords } from '../search/byName';
import { grantingGroup, membersOfGroup } from '../store/groups';
import type { AdminLevel, Member } from '../store/members';
import { byDisplayName } from '../store/members';
import type { Resolvers } from './types';

/**
 * Guards whatever deals with passwords: an account with another authType has no use for one here.
 */
function requireLocal({ authType }: Member) {
  if (authType !== 'local') throw badInput('This account signs in through an identity provider');
}

/** An account that can be mailed a way in. */
function mailableAccount(context: Context, userId: number) {
  // Access is checked first, so the messages about a disabled account or a missing address reach
  // only those who may administer it.
  const member = administeredAccount(context, userId);
  if (member.disabled) throw badInput('This account is disabled');
  // Only the primary address counts. A member with nothing but secondary addresses is refused as
  // having none.
  const email = member.emails.find(({ primary }) => primary);
  if (!email) throw badInput('This account has no email address');
  return { member, to: email.address };
}

/**
 * Stricter than administeredAccount alone: a super administrator is refused here even when the
 * caller is one too, or is the member concerned. Ada making herself external fails this way.
 */
function belowSuperAdministrator(context: Context, userId: number) {
  const member = administeredAccount(context, userId);
  if (member.adminLevel === 'super') {
    throw forbidden('This cannot be changed for a super administrator');
  }
  return member;
}

/**
 * Checks whether the caller may give the level, but not whether they may touch the member, so
 * callers must have obtained the member through an access check. A change from app to none ends
 * the sessions in which the member acts as others; a change from team to app keeps them.
 */
function setLevel(context: Context, member: Member, level: AdminLevel) {
  requireMayGiveRole(context, level);
  // Still acting as another administrator, a demoted one could promote themselves again.
  if (level !== 'app' && level !== member.adminLevel) context.store.sessions.endActingOf(member.id);
  // Assigned after the comparison above, which needs the old level.
  member.adminLevel = level;
  menuChanged(context, [member.id]);
  return member;
}

export const accounts: Resolvers = {
  Query: {
    getGroupMembers: (_, { input }, { store }) => {
      const matches = membersOfGroup(store, found(store.groups.get(input.groupId), 'Group'))
        .filter(({ displayName }) => containsWords(displayName, input.searchValue))
        .sort(byDisplayName);
      // Matches are filtered and sorted before the page is cut, so pages follow one alphabetical
      // order across the whole result.
      const { rows, cursor } = pageOf(matches, input);
      return { members: rows, cursor };
    },
  },

  Mutation: {
    resetUserPassword: (_, { input }, context) => {
      const member = ownOrAdministeredAccount(context, input.userId);
      requireLocal(member);
      if (!isAcceptablePassword(input.password)) {
        throw failure(
          `A password needs at least ${SHORTEST_PASSWORD} characters`,
          'BAD_USER_INPUT',
        );
      }
      setPassword(context.store, member, input.password);
      // Sessions begun under the old password end. The one making this request is spared, so
      // members who change their own password stay signed in.
      context.store.sessions.endAllOf(member.id, { except: context.session });
      return true;
    },

    deleteUser: (_, { userId }, context) => {
      const member = ownOrAdministeredAccount(context, userId);
      if (member.syncUser) throw badInput('This account is managed by a directory');
      // This step refuses to remove the last super administrator, so it has to come before the
      // password is cleared.
      disableAccount(context, member);
      // The member record itself is kept: deletion here means a disabled account without a
      // password.
      member.password = undefined;
      return member;
    },

    setLanguage: (_, { code }, { store, member }) => {
      // The code joins language and region with a hyphen, and both must match: "de-CH" finds code
      // "de" with region "CH", while "de" alone finds nothing.
      const language = store.organisation.languages.find(
        (one) => `${one.code}-${one.region}` === code,
      );
      found(language, 'Language');
      member.language = code;
      return true;
    },

    disableUser: (_, { userId }, context) =>
      disableAccount(context, administeredAccount(context, userId)),

    reactivateUser: (_, { userId }, context) => {
      const member = administeredAccount(context, userId);
      // Only the flag is reset. An account that went through deleteUser has lost its password as
      // well and does not get it back here.
      member.disabled = false;
      return member;
    },

    logUserOutOfAllDevices: (_, { userId }, context) => {
      signOutEverywhere(context, administeredAccount(context, userId));
      return true;
    },

    sendPasswordResetEmail: (_, { userId }, context) => {
      const { member } = mailableAccount(context, userId);
      // A reset makes sense for local accounts only, whereas sendWelcomeEmail below also serves
      // the others.
      requireLocal(member);
      return mailPasswordLink(context.store, member, 'Choose a new password');
    },

    sendWelcomeEmail: (_, { userId }, context) => {
      const { store } = context;
      const { member, to } = mailableAccount(context, userId);
      // A local account needs a link to choose its first password. Anybody else signs in through
      // their provider, so the plain address of the platform is enough.
      if (member.authType === 'local') return mailPasswordLink(store, member, 'Welcome');
      store.mails.push({ to, subject: 'Welcome', values: { url: store.url } });
      return true;
    },

    setUserAsExternal: (_, { userId }, context) => {
      const member = belowSuperAdministrator(context, userId);
      member.external = true;
      // The profile field mirrors the flag, and setUserAsInternal deletes it again. An existing
      // field is kept, so repeating the call doesn't overwrite its value.
      member.customFormFields.external_user ??= { name: 'external_user', value: 'External member' };
      return member;
    },

    setUserAsInternal: (_, { userId }, context) => {
      const member = belowSuperAdministrator(context, userId);
      member.external = false;
      delete member.customFormFields.external_user;
      return member;
    },

    setUserAdminLevel: (_, { input }, context) =>
      setLevel(context, belowSuperAdministrator(context, input.userId), input.adminLevel),

    addUserToGroup: (_, { input }, context) => {
      const member = administeredAccount(context, input.userId);
      joinGroup(context, editableGroup(context.store, input.groupId), [member]);
      return member;
    },

    addUsersToGroup: (_, { input }, context) => {
      // Every account is checked before anybody joins, so one refused id leaves the whole list
      // unchanged.
      const members = input.userIds.map((id) => administeredAccount(context, id));
      joinGroup(context, editableGroup(context.store, input.groupId), members);
      return true;
    },

    removeUserFromGroup: (_, { input }, context) => {
      const member = administeredAccount(context, input.userId);
      leaveGroup(context, editableGroup(context.store, input.groupId), member);
      return member;
    },

    copyUserPermissions: (_, { input }, context) => {
      const { store } = context;
      const { accountRole, fromUserId, toUserId, groupIds } = input;
      if (fromUserId === toUserId) throw badInput('A member cannot get their own permissions');
      // The source only has to exist. The role, groups and rooms to give are all taken from the
      // input.
      foundMember(store, fromUserId);
      const member = administeredAccount(context, toUserId);
      requireMayGiveRole(context, accountRole);
      // Groups and rooms are looked up before the first change, so a refused one doesn't leave the
      // member with half of the permissions.
      const groups = groupIds.map((id) => editableGroup(store, id));
      const rooms = input.rooms.map(({ id, isAdmin }) => ({
        room: roomToInviteInto(context, id),
        role: isAdmin ? ('owner' as const) : ('member' as const),
      }));
      // Copying never lowers a level: "team" given to an app administrator changes nothing.
      if (outranks(accountRole, member.adminLevel)) setLevel(context, member, accountRole);
      // Groups must come before rooms, because the check in the next loop looks for a group of the
      // member that already grants the role.
      for (const group of groups) joinGroup(context, group, [member]);
      for (const { room, role } of rooms) {
        // Roles that come with a group are to end with it.
        if (grantingGroup(store, room, member, role)) continue;
        changeMembership(context, room, () => giveRole(store, room, member.id, role));
      }
      return true;
    },

    sendUserInvites: (_, { input }, context) => {
      inviteMembers(context, input);
      return true;
    },
  },
};
