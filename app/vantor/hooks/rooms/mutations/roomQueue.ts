/**
 * The context of changes to a room's members and subscriptions. They reach the server in order:
 * whoever joins a room can subscribe to it right away.
 */
export const roomQueue = (roomId: number) => ({ queueKey: `room:${roomId}` });
