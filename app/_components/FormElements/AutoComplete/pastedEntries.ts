import { isEmailAddress } from 'app/_helpers/isEmailAddress';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { generateUnknownOption } from './entries';

export const SEPARATORS = /[\r\n,;?]+/;

/** Whether a text matches an entry's label or any of its fields, such as an email address. */
const isOptionDefined = ({ label, typeSpecificProps }: SearchEntity, text: string) =>
  label === text ||
  Object.values(typeSpecificProps ?? {}).some(
    (field) => String(field ?? '').toLocaleLowerCase() === text.toLocaleLowerCase(),
  );

interface Paste {
  text: string;
  value: SearchEntity[];
  options: SearchEntity[];
  limit: number;
}

/** Appends the items of a pasted list to the selection. Existing entries win over pasted ones. */
export function pastedEntries({ text, value, options, limit }: Paste) {
  const added = text
    .split(SEPARATORS)
    // A space may be part of a name, but not of an address.
    .map((piece) => (isEmailAddress(piece.trim()) ? piece.trim() : piece))
    .filter((piece) => piece && !value.some((entry) => isOptionDefined(entry, piece)))
    .map(
      (piece) =>
        options.find((option) => isOptionDefined(option, piece)) ?? generateUnknownOption(piece),
    );
  const entries = [...value, ...added].filter(
    ({ id }, index, all) => all.findIndex((entry) => entry.id === id) === index,
  );
  // The selection may have grown past the limit by picking; a paste must not cut it back.
  const most = Math.max(limit, value.length);
  return { entries: entries.slice(0, most), isTruncated: entries.length > most };
}
