export const ROOM_LINK_PREFIX = 'l';

/** The id of a room's link in the menu, which is also the room's key among the unread counts. */
export const roomLinkId = (roomId: number) => `${ROOM_LINK_PREFIX}${roomId}`;

/** The room that a menu link's id stands for; undefined for any other link. */
export function roomIdOfLink(linkId: string) {
  const digits = linkId.match(`^${ROOM_LINK_PREFIX}(\\d+)$`)?.[1];
  return digits ? Number(digits) : undefined;
}
