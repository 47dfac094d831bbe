import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';

export const NO_LIMIT = -1;

/** Applies the picker's limit to its next value, newest last; undefined if the change is refused. */
export function changedValue(entries: SearchEntity[], limit: number) {
  if (limit === NO_LIMIT || entries.length <= limit) return entries;
  return limit === 1 ? entries.slice(-1) : undefined;
}
