import { secondsNow } from './clock';
import type { Actor, Context } from './context';
import { appIdOf } from './store/organisation';

/** A presence event: "checkIn" means that the member came online, "checkOut" that they left. */
export interface Presence {
  appId: number;
  userId: number;
  type: 'checkIn' | 'checkOut';
  /** Unix seconds. */
  timestamp: number;
}

export function checkIn({ store, member, publish }: Context): Presence {
  const event = presenceOf(appIdOf(store), member.id, 'checkIn');
  store.onlineSince.set(member.id, event.timestamp);
  publish('userOnlineNotification', event);
  return event;
}

/** Publishes the event only if the member was online. */
export function checkOut({ store, member, publish }: Actor): void {
  if (!store.onlineSince.delete(member.id)) return;
  publish('userOnlineNotification', presenceOf(appIdOf(store), member.id, 'checkOut'));
}

function presenceOf(appId: number, userId: number, type: Presence['type']): Presence {
  return { appId, userId, type, timestamp: secondsNow() };
}
