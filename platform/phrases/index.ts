import { de } from './de';
import { en } from './en';

/** Phrases by translation id. "%{name}" is interpolated; "||||" separates singular and plural. */
export type Phrases = Record<string, string>;

const byLanguage: Record<string, Phrases> = { en, de };

/** The phrases for a language such as "de-DE". Missing ones fall back to English. */
export function phrasesOf(language: string | null): Phrases {
  const code = language?.split('-')[0] ?? '';
  return { ...en, ...byLanguage[code] };
}
