/*
 * Keeps awards in each member's own `badges` list, while the store holds only the counter for
 * their ids. Both `awardBadge` and `holdersOf` look awards up through `awardOf`. An award marked
 * as deleted stays in the list and can be reactivated.
 */
import type { Store } from '.';
import type { Member, UserBadge } from './members';

export interface SvgIcon {
  name: string;
  color: string;
  secondaryColor: string | null;
  backgroundColor: string | null;
  spin: boolean;
  type: 'dualTone' | 'light' | 'regular' | 'solid';
}

export interface Badge {
  id: number;
  name: string;
  description: string;
  svgIcon: SvgIcon | null;
  iconUrl: string | null;
  associationType: 'manual' | 'user_attribute';
  meta?: Record<string, unknown> | null;
}

/**
 * Also returns deleted awards, so callers must check the flag.
 */
export const awardOf = ({ badges }: Member, badgeId: number): UserBadge | undefined =>
  badges.find((award) => award.badgeId === badgeId);

/** A member has at most one award per badge; awarding it again reactivates that record. */
export function awardBadge(
  store: Store,
  member: Member,
  badgeId: number,
  showInProfile: boolean,
): UserBadge {
  const known = awardOf(member, badgeId);
  if (known) return Object.assign(known, { showInProfile, deleted: false });
  // Incremented before use: a counter at 7 gives id 8.
  store.awardedBadges += 1;
  const award = { id: store.awardedBadges, badgeId, showInProfile, deleted: false };
  member.badges.push(award);
  return award;
}

/**
 * Without an award the comparison is `undefined === false`, which excludes the member.
 */
export const holdersOf = (store: Store, { id }: Badge): Member[] =>
  store.members.filter((member) => awardOf(member, id)?.deleted === false);
