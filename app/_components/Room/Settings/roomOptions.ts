import type { RoomSettings } from 'app/vantor/hooks/rooms/query/Room';

/** A missing flag counts as false. Unknown keys are kept and sent back. */
export interface RoomOptions extends Omit<RoomSettings, 'autoArchive'> {
  /** `daysAfter` is the typed text once it has been edited. */
  autoArchive?: { isActive: boolean; daysAfter: number | string };
}

export const defaultOptions = {
  doNotHideFromHomefeed: false,
  doNotAllowLeaving: false,
  subscribeAllMembers: false,
  hidePostsFromHomefeed: false,
  sortAlpha: false,
  onlyOwnersPost: false,
  prohibitComments: false,
  requestRoom: false,
  wiki: false,
  autoArchive: { isActive: false, daysAfter: 60 },
} as const satisfies RoomOptions;

export type RoomFlag = Exclude<keyof RoomOptions, 'sortAlpha' | 'autoArchive'>;
