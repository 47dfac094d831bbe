import type { SearchEntity } from './SearchEntity';

type Search = (text: string) => Promise<SearchEntity[]>;

const RESULT_DEFAULT_PAGE_SIZE = 20;

const contains = (whole: unknown, part: string) =>
  (typeof whole === 'string' || typeof whole === 'number') &&
  String(whole).toLowerCase().includes(part.toLowerCase());

/** Image URLs look alike, so "av" or "pn" would match everyone who has a picture. */
const IMAGE_PROPS = ['avatarSrc', 'iconUrl'];

const matches = ({ typeSpecificProps }: SearchEntity, text: string) =>
  Object.entries(typeSpecificProps ?? {}).some(
    ([name, value]) => !IMAGE_PROPS.includes(name) && contains(value, text),
  );

/**
 * Keeps a search's first response. If that is less than a page, it is complete, and texts that
 * narrow it are answered from it for as long as something matches.
 */
export function withLocalResults(search: Search): Search {
  let kept: { text: string; results: SearchEntity[] } | undefined;
  // The results for "j" say nothing about "an".
  const keptFor = (text: string) => (kept && contains(text, kept.text) ? kept.results : undefined);

  return async (text) => {
    const known = keptFor(text);
    if (known && known.length < RESULT_DEFAULT_PAGE_SIZE) {
      const found = known.filter((entity) => matches(entity, text));
      if (found.length) return found;
    }
    const results = await search(text);
    if (results.length && !keptFor(text)) kept = { text, results };
    return results;
  };
}
