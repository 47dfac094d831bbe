/** The most items that still follow each other as in `base`. All others have been moved. */
function unmovedItems<Key>(keys: readonly Key[], base: readonly Key[]) {
  interface Run {
    key: Key;
    position: number;
    before?: Run;
  }
  const positions = new Map(base.map((key, index) => [key, index]));
  /** For each length, the run that ends earliest in `base`. */
  const runs: Run[] = [];
  for (const key of keys) {
    const position = positions.get(key);
    if (position === undefined) continue;
    const later = runs.findIndex((run) => run.position > position);
    const index = later < 0 ? runs.length : later;
    runs[index] = { key, position, before: runs[index - 1] };
  }
  const unmoved = new Set<Key>();
  for (let run = runs.at(-1); run; run = run.before) unmoved.add(run.key);
  return unmoved;
}

/**
 * Merges how two people have sorted a list. What the edits moved or added follows the same item as
 * there; the rest is in the order of `stored`. Leave out what either of them has removed.
 */
export function mergeOrder<Key>(
  base: readonly Key[],
  edited: readonly Key[],
  stored: readonly Key[],
): Key[] {
  const unmoved = unmovedItems(edited, base);
  const own = new Set(edited);
  const merged = stored.filter((key) => unmoved.has(key) || !own.has(key));
  let next = 0;
  for (const key of edited) {
    const index = merged.indexOf(key);
    if (index < 0) merged.splice(next, 0, key);
    next = (index < 0 ? next : index) + 1;
  }
  return merged;
}
