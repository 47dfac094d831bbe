import type { LoadedSettings } from 'lib/settings/types';
import { en, type OwnPhrases } from './en';

/** English is always loaded. */
const otherLanguages = new Map<string | undefined, () => Promise<OwnPhrases>>([
  ['de', async () => (await import('./de')).de],
]);

const phrasesFor = (locale: string) => otherLanguages.get(locale.split('-')[0])?.();

/**
 * The page's locale, and our texts in it. Dates, numbers and whatever else depends on a language follow
 * it through `pageLanguage`. Nothing reads the document's `lang` back, which translating browsers change.
 */
export const page: { readonly locale: string; readonly phrases: OwnPhrases } = {
  locale: 'en',
  phrases: en,
};

/** Only this module and tests call it. */
export function setPageLocale(locale: string, phrases = page.phrases) {
  Object.assign(page, { locale, phrases });
  // Screen readers choose their pronunciation by this.
  document.documentElement.lang = locale;
}

let hasSettings = false;

/**
 * Starts to load what the member probably needs, while the settings are on their way. Until those have
 * arrived, the page is in the browser's language.
 */
export const preloadPhrases = () =>
  phrasesFor(navigator.language)?.then(
    (phrases) => {
      if (!hasSettings) setPageLocale(navigator.language, phrases);
    },
    () => {},
  );

/**
 * The locale that the settings ask for, such as "de-DE": the member's choice, else the organisation's
 * first language. It is '' if the server names none.
 */
export function localeOf({
  userLanguageCode,
  availableLanguages: [first],
}: Pick<LoadedSettings, 'userLanguageCode' | 'availableLanguages'>) {
  if (userLanguageCode !== 'default') return userLanguageCode;
  return first ? [first.code, first.region].filter(Boolean).join('-') : '';
}

/** The settings with our texts in the member's language. If it can't be fetched, they stay English. */
export async function withOwnPhrases(settings: LoadedSettings): Promise<LoadedSettings> {
  try {
    const ownPhrases = await phrasesFor(localeOf(settings));
    return ownPhrases ? { ...settings, ownPhrases } : settings;
  } catch (error) {
    console.warn('The phrases could not be loaded', error);
    return settings;
  }
}

/** Puts the page into the language of settings that are about to render. */
export function followSettings(settings: LoadedSettings) {
  hasSettings = true;
  setPageLocale(localeOf(settings) || 'en', settings.ownPhrases);
}
