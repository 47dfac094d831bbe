import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { generateUnknownOption, type PickerRow } from './entries';

export const NO_LIMIT = -1;

interface Rules {
  allowCreateOption: boolean;
  limit: number;
}

/**
 * Applies the picker's rules to MUI's next value; returns undefined to reject the change.
 * The newest entry comes last. Text confirmed with Enter arrives as a plain string.
 */
export function changedValue(
  proposed: (PickerRow | string)[],
  { allowCreateOption, limit }: Rules,
): SearchEntity[] | undefined {
  const newest = proposed.at(-1);
  const entries = proposed.map((one) =>
    typeof one === 'string' ? generateUnknownOption(one) : (one as SearchEntity),
  );
  if (typeof newest === 'string') {
    const isChosen = entries.slice(0, -1).some(({ id }) => id === entries.at(-1)?.id);
    if (!allowCreateOption || isChosen) return undefined;
  }
  if (limit === NO_LIMIT || entries.length <= limit) return entries;
  return limit === 1 ? entries.slice(-1) : undefined;
}
