import { isEqual } from 'app/_helpers/isEqual';
import type { Compared } from './Compared';

const listed = (value: string | readonly string[]) =>
  typeof value === 'string' ? value.split(',').filter(Boolean) : value;

/** Mentions that are still unparsed JSON count as none. */
const mentionedIds = (mentions: unknown) =>
  Array.isArray(mentions) ? mentions.map(({ user_id }) => String(user_id)) : [];

export function hasMentionsOrMentionsChanged({ state, saved }: Compared): boolean {
  const { mentions, tags } = state.content ?? {};
  return (
    (mentions !== undefined && !isEqual(listed(mentions), mentionedIds(saved.content?.mentions))) ||
    (tags !== undefined && !isEqual(listed(tags), saved.content?.tags ?? []))
  );
}
