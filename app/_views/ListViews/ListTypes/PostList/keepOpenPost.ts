interface Entry {
  id: number;
}

/**
 * The open post stays in the list beside it even when the list no longer counts it, as one that is unread:
 * otherwise there would be no next post to go on to. It stands behind the one that it stood behind before.
 */
export function keepOpenPost<Post extends Entry>(
  list: readonly Post[],
  before: readonly Post[],
  openId: number,
): readonly Post[] {
  if (list.some(({ id }) => id === openId)) return list;
  const index = before.findIndex(({ id }) => id === openId);
  const open = before[index];
  if (!open) return list;
  const ids = new Set(list.map(({ id }) => id));
  const previous = before.slice(0, index).findLast(({ id }) => ids.has(id));
  const at = previous ? list.findIndex(({ id }) => id === previous.id) + 1 : 0;
  return [...list.slice(0, at), open, ...list.slice(at)];
}
