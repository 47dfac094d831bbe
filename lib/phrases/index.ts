import type { LoadedSettings } from 'lib/settings/types';
import { en, type OwnPhrases } from './en';

/** English is always loaded. */
const otherLanguages = new Map<string | undefined, () => Promise<OwnPhrases>>([
  ['de', async () => (await import('./de')).de],
]);

const phrasesFor = (locale: string) => otherLanguages.get(locale.split('-')[0])?.();

/** Our texts while there are no settings: in the browser's language, once they have loaded. */
export const early: { phrases: OwnPhrases } = { phrases: en };

/** Starts to load what the member probably needs, while the settings are on their way. */
export const preloadPhrases = () =>
  phrasesFor(navigator.language)?.then(
    (phrases) => {
      early.phrases = phrases;
      document.documentElement.lang = navigator.language;
    },
    () => {},
  );

/** A locale such as "de-DE", or '' if the server names none. */
export const localeOf = ({
  userLanguageCode,
  availableLanguages,
}: Pick<LoadedSettings, 'userLanguageCode' | 'availableLanguages'>) =>
  userLanguageCode === 'default' ? (availableLanguages[0]?.code ?? '') : userLanguageCode;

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
