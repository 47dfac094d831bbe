import { isEmailAddress } from 'app/_helpers/isEmailAddress';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { generateUnknownOption } from './entries';
import { pastedEntries, SEPARATORS } from './pastedEntries';

/** What typed text may become without an option. In a field for people, half a name is a search. */
export type FreeText = 'any' | 'addresses' | 'none';

interface Typed {
  text: string;
  accepts: FreeText;
  value: SearchEntity[];
  options: SearchEntity[];
}

/** Adds what was typed to the selection. What can't be an entry stays in the field, as `rest`. */
export function typedEntries({ text, accepts, value, options }: Typed) {
  if (accepts === 'any' && text.trim()) {
    const entry = options.find(({ label }) => label === text) ?? generateUnknownOption(text);
    const isChosen = value.some(({ id }) => id === entry.id);
    return { entries: isChosen ? value : [...value, entry], rest: '' };
  }
  const pieces = text.split(SEPARATORS).map((piece) => piece.trim());
  const addresses = accepts === 'addresses' ? pieces.filter(isEmailAddress) : [];
  if (!addresses.length) return { entries: value, rest: text };
  const limit = Number.POSITIVE_INFINITY;
  return {
    entries: pastedEntries({ text: addresses.join(), value, options, limit }).entries,
    rest: pieces.filter((piece) => piece && !isEmailAddress(piece)).join(', '),
  };
}
