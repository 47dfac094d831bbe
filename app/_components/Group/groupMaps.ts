/*
 * Gives the phrase and icon for each group type and room role. The maps are records over the whole
 * union, so a new type or role won't compile until it has an entry in them.
 */
import { faIdCard } from '@fortawesome/free-regular-svg-icons';
import { faStreetView, faUser, faUsersCog } from '@fortawesome/free-solid-svg-icons';
import type { PhraseId } from 'app/_translate';
import type { GroupType } from 'app/types';
import { faSolarSystem, faUserCrown } from 'lib/icons/customIcons';
import type { StyledIcon } from 'lib/icons/iconStyle';

/** The role that a group's members have in a room. */
export const RoomOwnership = { owner: 'owner', member: 'member' } as const;
/**
 * Shares its name with the constant, so one import serves both as values and as the type `'owner'
 * | 'member'`.
 */
export type RoomOwnership = keyof typeof RoomOwnership;

export const typeMap: Record<GroupType, PhraseId> = {
  local: 'local',
  system: 'system',
  sync: 'sync',
  userAttributes: 'user_attributes',
};

export const iconTypeMap: Record<GroupType, StyledIcon> = {
  local: faStreetView,
  system: faSolarSystem,
  sync: faUsersCog,
  userAttributes: faIdCard,
};

export const roomOwnershipLanguageMap: Record<RoomOwnership, PhraseId> = {
  owner: 'owner',
  member: 'member',
};

export const roomOwnershipIconMap: Record<RoomOwnership, StyledIcon> = {
  owner: faUserCrown,
  member: faUser,
};
