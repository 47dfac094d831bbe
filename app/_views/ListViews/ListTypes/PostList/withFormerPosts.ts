interface Entry {
  id: number;
}

/** A list with all that it held before, too: each behind the one that it stood behind then. */
export function withFormerPosts<Post extends Entry>(
  list: readonly Post[],
  former: readonly Post[],
): readonly Post[] {
  const ids = new Set(list.map(({ id }) => id));
  const start: Post[] = [];
  const behind = new Map<number, Post[]>();
  let gone = start;
  for (const post of former) {
    if (ids.has(post.id)) {
      gone = [];
      behind.set(post.id, gone);
    } else gone.push(post);
  }
  return [...start, ...list.flatMap((post) => [post, ...(behind.get(post.id) ?? [])])];
}
