import type { Organisation } from '../store/organisation';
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

/** The same with the organisation's own wording. Without a language it is that of the first one. */
export function phrasesFor(
  { organisation }: { organisation: Organisation },
  language: string | null,
): Phrases {
  const { languages } = organisation;
  const chosen = languages.find(({ code, region }) => `${code}-${region}` === language);
  return { ...phrasesOf(language), ...(chosen ?? languages[0])?.phrases };
}
