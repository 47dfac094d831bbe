/*
 * Produces chat messages and writes them to the store. Lines come from a script or from historyOf,
 * which makes up small talk; seedMessages turns each line into a message, with atomOf storing the
 * file behind a picture, film or document. Times are given as minutes before now, so the chats
 * look recent whenever the demo is seeded.
 */
import { secondsNow } from '../clock';
import type { Store } from '../store';
import type { ChatAtom } from '../store/chat';
import { storeFile } from '../store/files';
import type { Room } from '../store/rooms';
import { documentOf, readable, storeFilm } from './attachments';
import { type Line, READ_UNTIL, SHIFT_TALK } from './chatScripts';
import { FORMATS, storeImage } from './images';
import { numbers } from './numbers';
import { idOf } from './rooms';

const MINUTE = 60;
/**
 * In minutes, like a line's age, whereas MINUTE is in seconds.
 */
const DAY = 24 * 60;
const LINES_A_DAY = 20;
const LINES_PER_PICTURE = 70;
const GLASSES = ['green glass', 'amber glass', 'blue glass'] as const;

/** Months of small talk that end the day before yesterday, with a picture now and then. */
export function historyOf(usernames: string[], count: number): Line[] {
  const random = numbers(count);
  const pick = (items: readonly string[]) => items[Math.floor(random() * items.length)] ?? '';
  let author = pick(usernames);
  return Array.from({ length: count }, (_, index): Line => {
    const left = count - index;
    // Ages fall with every line, as seedMessages needs: 21 lines before the end is 3 days and 2
    // minutes ago, 20 is 3 days, 19 is 2 days and 38 minutes, and the last is 2 days and 2
    // minutes.
    const ago = (2 + Math.floor(left / LINES_A_DAY)) * DAY + 2 * (left % LINES_A_DAY);
    if (random() < 0.6) author = pick(usernames);
    const glass = left % LINES_PER_PICTURE === 0 && GLASSES[left % GLASSES.length];
    return [author, ago, glass ? { image: [glass, 'panorama'] } : pick(SHIFT_TALK)];
  });
}

function atomOf(store: Store, message: Exclude<Line[2], string>): ChatAtom {
  if ('image' in message) {
    const [scene, format = 'landscape'] = message.image;
    const url = storeImage(store, message.image);
    const name = `${scene}.png`;
    return {
      type: 'image',
      url,
      name,
      fileSize: '130 KB',
      fileExtension: 'png',
      ...FORMATS[format],
    };
  }
  if ('video' in message) {
    const name = `${message.video}.mp4`;
    const { url, length } = storeFilm(store, name);
    return { type: 'video', url, name, fileSize: readable(length), fileExtension: 'mp4' };
  }
  const { name } = message.file;
  const [bytes, type] = documentOf(message.file);
  const encoded = encodeURIComponent(name);
  return {
    type: 'file',
    url: `${storeFile(store, `documents/chat-${encoded}`, bytes, type)}?download=${encoded}`,
    name,
    fileSize: readable(bytes.length),
    fileExtension: name.split('.').at(-1) ?? '',
  };
}

/** Writes a chat's messages, oldest first, and its members' read marks. */
export function seedMessages(store: Store, room: Room, lines: Line[]): void {
  const now = secondsNow();
  let lastReadByAll = 0;
  const lastWritten = new Map<number, number>();
  for (const [index, [by, ago, message, { edited, deleted = false } = {}]] of lines.entries()) {
    const authorId = idOf(by);
    const timestamp = now - ago * MINUTE;
    const isText = typeof message === 'string';
    const { id } = store.chatMessages.add({
      uuid: `demo-${room.id}-${index}`,
      roomId: room.id,
      authorId,
      timestamp,
      editedTimestamp: edited ? timestamp + 2 * MINUTE : null,
      content: isText && !deleted ? message : '',
      atom: isText ? undefined : atomOf(store, message),
      deleted,
    });
    lastWritten.set(authorId, id);
    // Ids are overwritten as the loop goes, so lines must come oldest first for the last one to be
    // the newest.
    if (ago >= READ_UNTIL) lastReadByAll = id;
  }
  for (const id of room.memberIds) {
    // Writing implies having read. In "Saturday market" everybody has read up to the message from
    // 40 minutes ago, but camila up to her own from 12 and ana up to hers from 9. A chat without
    // messages gets 0.
    store.chatReadUntil.set(room.id, id, Math.max(lastReadByAll, lastWritten.get(id) ?? 0));
  }
}
