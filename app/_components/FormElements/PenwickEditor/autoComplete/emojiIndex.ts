import type Database from 'emoji-picker-element/database';
import type { Emoji } from 'emoji-picker-element/shared';
import { EMOJI_DATA_URL } from '../emojiData';
import type { EmojiRecord } from './templates';

let database: Database | undefined;

/** The emoji picker's database, loaded on first use. */
async function openDatabase() {
  const { default: EmojiDatabase } = await import('emoji-picker-element/database');
  database ??= new EmojiDatabase({ dataSource: EMOJI_DATA_URL });
  return database;
}

function toRecords(emoji: Emoji | null): EmojiRecord[] {
  if (!emoji || !('unicode' in emoji)) return [];
  const code = emoji.shortcodes?.[0] ?? emoji.annotation;
  return [{ name: emoji.annotation, native: emoji.unicode, colons: `:${code}:` }];
}

export const findEmoji = async (shortCode: string) =>
  toRecords(await (await openDatabase()).getEmojiByShortcode(shortCode))[0];

/** An exact short code comes first. It is also the only match for a single letter. */
export async function searchEmoji(text: string) {
  const index = await openDatabase();
  const found = await Promise.all([
    index.getEmojiByShortcode(text),
    index.getEmojiBySearchQuery(text),
  ]);
  const records = found.flat().flatMap(toRecords);
  return [...new Map(records.map((record) => [record.native, record])).values()];
}
