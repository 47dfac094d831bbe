/*
 * Resolves badges and their awards to members. Badges live in store.badges, while an award sits in
 * the badges of its member and refers to the badge by id, so the field resolvers join the two when
 * asked. Creating or updating a badge ends with syncHolders, which brings its holders in line with
 * the new definition. Awards by hand, to one member or many, go through manualBadge first.
 */
import type { Context } from '../context';
import type {
  AddBadgeToMultipleInput,
  CreateBadgeInput,
  MutationResolvers,
  ShowHideBadgeInput,
} from '../generated/resolvers';
import { failure, found, foundMember, nameOf, requireSelfOrAdministrator } from '../guards';
import { syncHolders } from '../members/attributeBadges';
import { awardBadge, awardOf, type Badge, holdersOf } from '../store/badges';
import { findMemberByLogin, type UserBadge } from '../store/members';
import { iconFrom } from './svgIcon';
import type { Resolvers } from './types';

/** The input describes the whole badge: an omitted description, image or icon is cleared. */
function badgeFrom({ name, svgIcon, meta, ...input }: CreateBadgeInput) {
  // Fields missing from the input and not given a default here, such as meta, are left out of the
  // result. On an update they therefore keep their stored value.
  return {
    ...input,
    name: nameOf(name, 'badge'),
    description: input.description ?? '',
    iconUrl: input.iconUrl ?? null,
    svgIcon: svgIcon ? iconFrom(svgIcon) : null,
    ...(meta !== undefined && { meta: meta as Badge['meta'] }),
  };
}

const badgeOf = ({ store }: Context, badgeId: number) => found(store.badges.get(badgeId), 'Badge');

/** Profiles alone decide who has any other badge. */
function manualBadge(context: Context, badgeId: number) {
  const badge = badgeOf(context, badgeId);
  if (badge.associationType === 'manual') return badge;
  throw failure(`"${badge.name}" can't be awarded by hand`, 'BAD_USER_INPUT');
}

/**
 * Returns the award object held by the member, so callers change it in place. A member without the
 * award gets a "not found" error, not a new award.
 */
const awardTo = (context: Context, { badgeId, userId }: ShowHideBadgeInput): UserBadge =>
  found(awardOf(foundMember(context.store, userId), badgeId), 'Award');

/** Shows or hides a badge on a member's profile. */
const setShown =
  (showInProfile: boolean): MutationResolvers['showBadgeInProfile'] =>
  (_, { input }, context) => {
    // Members decide for themselves what their profile shows; for anybody else's it takes an
    // administrator.
    requireSelfOrAdministrator(context, input.userId);
    return Object.assign(awardTo(context, input), { showInProfile });
  };

export const badges: Resolvers = {
  Query: {
    getAllBadges: (_, __, { store }) => store.badges.all(),
    getBadgeDetails: (_, { badgeId }, context) => badgeOf(context, badgeId),
  },

  Badge: {
    // A badge that was just removed can still be resolved as the answer to deleteBadge. Its id is
    // no longer in the store by then, so this yields true.
    deleted: ({ id }, _, { store }) => !store.badges.get(id),
    memberCount: (badge, _, { store }) => holdersOf(store, badge).length,
  },

  UserBadge: {
    badge: ({ badgeId }, _, context) => badgeOf(context, badgeId),
  },

  Mutation: {
    createBadge: (_, { input }, context) => {
      // The badge is stored first, since that gives it the id that awards refer to.
      const badge = context.store.badges.add(badgeFrom(input));
      syncHolders(context.store, badge);
      return badge;
    },
    updateBadge: (_, { input }, context) => {
      // badgeFrom runs before the assignment, so a name it refuses leaves the stored badge
      // untouched.
      const badge = Object.assign(badgeOf(context, input.id), badgeFrom(input));
      syncHolders(context.store, badge);
      return badge;
    },
    deleteBadge: (_, { badgeId }, context) => {
      const badge = badgeOf(context, badgeId);
      context.store.badges.remove(badgeId);
      // Awards have to go along with the badge: one left behind would make the badge field of
      // UserBadge fail, and with it any profile that shows it.
      for (const member of context.store.members.all()) {
        member.badges = member.badges.filter((award) => award.badgeId !== badgeId);
      }
      return badge;
    },

    addBadgeToUser: (_, { input }, context) => {
      const { id } = manualBadge(context, input.badgeId);
      const member = foundMember(context.store, input.userId);
      return awardBadge(context.store, member, id, input.showInProfile);
    },
    addBadgeToMultipleUsers: (_, { input }, context) => awardToMany(context, input),
    removeBadgeFromUser: (_, { input }, context) => {
      // The award is marked as deleted and stays on the member, whereas deleteBadge takes awards
      // out altogether.
      return Object.assign(awardTo(context, input), { deleted: true });
    },
    showBadgeInProfile: setShown(true),
    hideBadgeFromProfile: setShown(false),
  },
};

/** Awards a badge to every matching member and reports the ids and emails with no match. */
function awardToMany(
  context: Context,
  { badgeId, userIds, emails, showInProfile }: AddBadgeToMultipleInput,
) {
  const { store } = context;
  const { id } = manualBadge(context, badgeId);
  // Ids and emails become one list, each entry keeping the key it was named by. Somebody named
  // both ways appears twice in the result.
  const named = [
    ...userIds.map((userId) => ({ userId, member: store.members.get(userId) })),
    ...emails.map((email) => ({ email, member: findMemberByLogin(store, email) })),
  ];
  const success = named.flatMap(({ member, ...receiver }) => {
    if (!member) return [];
    awardBadge(store, member, id, showInProfile);
    // Adds the id for receivers named by email. The entry { email } becomes { email, userId: 3 },
    // while one named by id stays the same.
    return [{ ...receiver, userId: member.id }];
  });
  const fail = named.filter(({ member }) => !member);
  return { success, fail };
}
