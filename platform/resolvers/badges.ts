import type { Context } from '../context';
import { found, requireAdministrator, requireSelfOrAdministrator } from '../guards';
import { awardBadge, awardOf, type Badge, holdersOf, syncHolders } from '../store/badges';
import { findMemberByLogin, type UserBadge } from '../store/members';
import type { Resolvers } from './types';

/** A badge has either an image or an SVG icon, so omitting `svgIcon` clears it. */
type BadgeInput = Omit<Badge, 'id' | 'svgIcon'> & Partial<Pick<Badge, 'svgIcon'>>;

interface Receiver {
  badgeId: number;
  userId: number;
}

const badgeOf = ({ store }: Context, badgeId: number) => found(store.badges.get(badgeId), 'Badge');

const memberOf = ({ store }: Context, userId: number) => found(store.members.get(userId), 'Member');

const awardTo = (context: Context, { badgeId, userId }: Receiver): UserBadge =>
  found(awardOf(memberOf(context, userId), badgeId), 'Award');

/** Shows or hides a badge on a member's profile. */
const setShown =
  (showInProfile: boolean) =>
  (_: unknown, { input }: { input: Receiver }, context: Context) => {
    requireSelfOrAdministrator(context, input.userId);
    return Object.assign(awardTo(context, input), { showInProfile });
  };

export const badges: Resolvers = {
  Query: {
    getAllBadges: (_: unknown, __: object, { store }: Context) => store.badges.all(),
    getBadgeDetails: (_: unknown, { badgeId }: { badgeId: number }, context: Context) =>
      badgeOf(context, badgeId),
  },

  Badge: {
    deleted: ({ id }: Badge, _: object, { store }: Context) => !store.badges.get(id),
    memberCount: (badge: Badge, _: object, { store }: Context) => holdersOf(store, badge).length,
  },

  UserBadge: {
    badge: ({ badgeId }: UserBadge, _: object, { store }: Context) => store.badges.get(badgeId),
  },

  Mutation: {
    createBadge: (_: unknown, { input }: { input: BadgeInput }, context: Context) => {
      requireAdministrator(context);
      const badge = context.store.badges.add({ svgIcon: null, ...input });
      syncHolders(context.store, badge);
      return badge;
    },
    updateBadge: (
      _: unknown,
      { input }: { input: BadgeInput & { id: number } },
      context: Context,
    ) => {
      requireAdministrator(context);
      const badge = Object.assign(badgeOf(context, input.id), { svgIcon: null }, input);
      syncHolders(context.store, badge);
      return badge;
    },
    deleteBadge: (_: unknown, { badgeId }: { badgeId: number }, context: Context) => {
      requireAdministrator(context);
      const badge = badgeOf(context, badgeId);
      context.store.badges.remove(badgeId);
      for (const member of context.store.members.all()) {
        member.badges = member.badges.filter((award) => award.badgeId !== badgeId);
      }
      return badge;
    },

    addBadgeToUser: (
      _: unknown,
      { input }: { input: Receiver & { showInProfile: boolean } },
      context: Context,
    ) => {
      requireAdministrator(context);
      const { id } = badgeOf(context, input.badgeId);
      const member = memberOf(context, input.userId);
      return awardBadge(context.store, member, id, input.showInProfile);
    },
    addBadgeToMultipleUsers: (_: unknown, { input }: { input: BadgeToMany }, context: Context) => {
      requireAdministrator(context);
      return awardToMany(context, input);
    },
    removeBadgeFromUser: (_: unknown, { input }: { input: Receiver }, context: Context) => {
      requireAdministrator(context);
      return Object.assign(awardTo(context, input), { deleted: true });
    },
    showBadgeInProfile: setShown(true),
    hideBadgeFromProfile: setShown(false),
  },
};

interface BadgeToMany {
  badgeId: number;
  userIds: number[];
  emails: string[];
  showInProfile: boolean;
}

/** Awards a badge to every matching member and reports the ids and emails with no match. */
function awardToMany(context: Context, { badgeId, userIds, emails, showInProfile }: BadgeToMany) {
  const { store } = context;
  const { id } = badgeOf(context, badgeId);
  const named = [
    ...userIds.map((userId) => ({ userId, member: store.members.get(userId) })),
    ...emails.map((email) => ({ email, member: findMemberByLogin(store, email) })),
  ];
  const success = named.flatMap(({ member, ...receiver }) => {
    if (!member) return [];
    awardBadge(store, member, id, showInProfile);
    return [{ ...receiver, userId: member.id }];
  });
  const fail = named.filter(({ member }) => !member);
  return { success, fail };
}
