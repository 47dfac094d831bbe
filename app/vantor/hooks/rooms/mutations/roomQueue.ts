import { setting } from 'app/vantor/client/queueLink';

/**
 * The context of changes to a room, its members and subscriptions. They reach the server in order:
 * whoever joins a room can subscribe to it right away.
 */
export const roomQueue = (roomId: number) => setting(`room:${roomId}`);
