/*
 * Provides the parts of a new mini app: its first record, a random password and the rooms that can
 * come with it. newMiniApp stores nothing and returns a record without an id, while createRooms
 * creates the rooms at once.
 */
import { randomBytes } from 'node:crypto';
import { secondsNow } from '../clock';
import type { Context } from '../context';
import { createChatRoom, createRoom } from '../rooms/createRoom';
import { isOfferedForFolders } from '../store/forms';
import type { MiniApp } from '../store/miniApps';
import { STEPS } from './cloud';

/** A new app, with defaults for omitted fields. */
export function newMiniApp(
  app: Pick<MiniApp, 'accountId' | 'name' | 'type'> & Partial<MiniApp>,
): Omit<MiniApp, 'id'> {
  // Read once, so both timestamps agree. advanceMiniApps counts the creation steps from
  // updatedTimestamp.
  const now = secondsNow();
  // `app` is spread last, so given fields win. A given `display` replaces the default one whole,
  // title included.
  return {
    status: STEPS[0] ?? '',
    stepsDone: 0,
    createdTimestamp: now,
    updatedTimestamp: now,
    roomIds: [],
    groupIds: [],
    endpoint: '',
    desiredCount: 0,
    runningCount: 0,
    lastEvent: '',
    display: { title: app.name, iconUrl: '', screenType: 'wide' },
    pluginId: 0,
    ...app,
  };
}

/**
 * 12 bytes become 16 base64url characters, with no padding.
 */
const PASSWORD_BYTES = 12;

export const newPassword = () => randomBytes(PASSWORD_BYTES).toString('base64url');

interface Wishes {
  training: boolean;
  support: boolean;
  chat: boolean;
}

/** Creates the rooms that come with an app, and returns their ids. */
export function createRooms(context: Context, name: string, wishes: Wishes): number[] {
  const form = context.store.forms.find(isOfferedForFolders);
  const room = (purpose: string) =>
    createRoom(context, {
      name: `${name} ${purpose}`,
      visibility: 'private',
      folders: [{ name: purpose, form }],
    });
  // The order is fixed, and unwanted rooms leave no gap: training and chat alone give two ids.
  return [
    ...(wishes.training ? [room('training')] : []),
    ...(wishes.support ? [room('support')] : []),
    ...(wishes.chat
      ? [createChatRoom(context, { name: `${name} chat`, userIds: [], isDM: false })]
      : []),
  ].map(({ id }) => id);
}
