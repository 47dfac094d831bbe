import { languageOf, localeOf, type Organisation } from '../store/organisation';
import { de } from './de';
import { en } from './en';

/**
 * Phrases by translation id. "%{name}" is interpolated; "||||" separates singular and plural. Those that
 * the platform names itself are always there; administrators may add others.
 */
export type Phrases = typeof en & Record<string, string>;

const byLanguage: Record<string, Partial<typeof en>> = { en, de };

/** The built-in phrases for a language such as "de-DE". Missing ones fall back to English. */
export function phrasesOf(language: string | null): Phrases {
  const code = language?.split('-')[0] ?? '';
  return { ...en, ...byLanguage[code] };
}

/** The same with the organisation's own wording. */
export function phrasesFor(
  store: { organisation: Organisation },
  language: string | null,
): Phrases {
  return { ...phrasesOf(localeOf(store, language)), ...languageOf(store, language)?.phrases };
}
