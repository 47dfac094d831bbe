export const ROOM_LINK_PREFIX = 'l';

/** The id of a room's link in the menu, which is also the room's key among the unread counts. */
export const roomLinkId = (roomId: number) => `${ROOM_LINK_PREFIX}${roomId}`;
