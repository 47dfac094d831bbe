import { isEmailAddress } from 'app/_helpers/isEmailAddress';
import { SearchEntityType } from 'app/types';
import { isOptionDefined } from 'app/vantor/hooks/search/isOptionDefined';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { generateUnknownOption } from './entries';

export const SEPARATORS = /[\r\n,;?]+/;

const withoutRepeats = (entries: SearchEntity[]) =>
  entries.filter(({ id }, index, all) => all.findIndex((entry) => entry.id === id) === index);

interface Paste {
  text: string;
  value: SearchEntity[];
  options: SearchEntity[];
  limit: number;
}

/**
 * Appends the items of a pasted list to the selection. Existing entries win over pasted ones.
 * `unmatched` are the pasted items that are only text, also if they were there before.
 */
export function pastedEntries({ text, value, options, limit }: Paste) {
  const pieces = text
    .split(SEPARATORS)
    // A space may be part of a name, but not of an address.
    .map((piece) => (isEmailAddress(piece.trim()) ? piece.trim() : piece))
    .filter(Boolean);
  const added = pieces
    .filter((piece) => !value.some((entry) => isOptionDefined(entry, piece)))
    .map(
      (piece) =>
        options.find((option) => isOptionDefined(option, piece)) ?? generateUnknownOption(piece),
    );
  const all = withoutRepeats([...value, ...added]);
  // The selection may have grown past the limit by picking; a paste must not cut it back.
  const most = Math.max(limit, value.length);
  const entries = all.slice(0, most);
  const unmatched = entries.filter(
    ({ type, label }) => type === SearchEntityType.unknown && pieces.includes(label),
  );
  return { entries, unmatched, isTruncated: all.length > most };
}

/** Puts what was found for texts in their place; undefined if nothing was. */
export const withFound = (
  entries: SearchEntity[],
  found: ReadonlyMap<string, SearchEntity | undefined>,
) =>
  entries.some(({ id }) => found.get(id))
    ? withoutRepeats(entries.map((entry) => found.get(entry.id) ?? entry))
    : undefined;
