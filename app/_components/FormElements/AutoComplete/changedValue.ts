import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';

export const NO_LIMIT = -1;

interface Change {
  /** Newest last. */
  entries: SearchEntity[];
  value: readonly SearchEntity[];
  limit: number;
}

/** Applies the picker's limit to its next value; undefined if the change is refused. */
export function changedValue({ entries, value, limit }: Change) {
  // The selection may be older than the limit. It can only get shorter then.
  const isRemoval = entries.length < value.length;
  if (limit === NO_LIMIT || entries.length <= limit || isRemoval) return entries;
  return limit === 1 ? entries.slice(-1) : undefined;
}
