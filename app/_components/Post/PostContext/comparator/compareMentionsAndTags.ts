import { isEqual } from 'app/_helpers/isEqual';
import { mentionsOf } from 'app/vantor/hooks/posts/KnownPost';
import type { Compared } from './Compared';

const listed = (value: string | readonly string[]) =>
  typeof value === 'string' ? value.split(',').filter(Boolean) : value;

export function hasMentionsOrMentionsChanged({ state, saved }: Compared): boolean {
  const { mentions, tags } = state.content ?? {};
  const savedIds = mentionsOf(saved).map(({ user_id }) => String(user_id));
  return (
    (mentions !== undefined && !isEqual(listed(mentions), savedIds)) ||
    (tags !== undefined && !isEqual(listed(tags), saved.content?.tags ?? []))
  );
}
