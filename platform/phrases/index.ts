import { de } from './de';
import { en } from './en';

/** Phrase by translation id. "%{name}" is filled in, "||||" parts singular and plural. */
export type Phrases = Record<string, string>;

const byLanguage: Record<string, Phrases> = { en, de };

/** The phrases of a chosen language such as "de-DE"; what it lacks is said in English. */
export function phrasesOf(language: string | null): Phrases {
  const code = language?.split('-')[0] ?? '';
  return { ...en, ...byLanguage[code] };
}
