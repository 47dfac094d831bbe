import type { AdminLevel } from 'app/types';

export interface SourceProfile {
  adminLevel: AdminLevel;
  groups: { id: number; isSystemGroup: boolean }[];
}

export interface SourceRoom {
  id: number;
  roomUser?: { isAdmin?: boolean | null } | null;
}

/** What the administrator changed. Everything else is copied as the source has it. */
export interface Choices {
  leavesOutRole: boolean;
  leftOutGroupIds: readonly number[];
  leftOutRoomIds: readonly number[];
  /** By room id. */
  ownerFlags: Readonly<Record<number, boolean>>;
}

export const noChoices: Choices = {
  leavesOutRole: false,
  leftOutGroupIds: [],
  leftOutRoomIds: [],
  ownerFlags: {},
};

export const toggled = (ids: readonly number[], id: number) =>
  ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id];

export const isOwnerIn = ({ id, roomUser }: SourceRoom, { ownerFlags }: Choices) =>
  ownerFlags[id] ?? Boolean(roomUser?.isAdmin);

/** Nobody can be made a super administrator, so that role is copied as the next lower one. */
export function copiedRole({ adminLevel }: SourceProfile, { leavesOutRole }: Choices): AdminLevel {
  if (adminLevel === 'super') return 'app';
  return leavesOutRole ? 'none' : adminLevel;
}

export const copiedPermissions = (
  profile: SourceProfile,
  rooms: readonly SourceRoom[],
  choices: Choices,
) => ({
  accountRole: copiedRole(profile, choices),
  groupIds: profile.groups
    .filter(({ id, isSystemGroup }) => !isSystemGroup && !choices.leftOutGroupIds.includes(id))
    .map(({ id }) => id),
  rooms: rooms
    .filter(({ id }) => !choices.leftOutRoomIds.includes(id))
    .map((room) => ({ id: room.id, isAdmin: isOwnerIn(room, choices) })),
});
