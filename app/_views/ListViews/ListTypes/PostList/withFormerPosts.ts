interface Entry {
  id: number;
}

/** Re-inserts the posts that have dropped out of a list, each after its former predecessor. */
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
