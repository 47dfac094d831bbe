/*
 * Builds the client's start-up document from the organisation's settings, adding theme colours and
 * the user's id when there are any.
 */
import { phrasesFor } from '../phrases';
import { route } from './route';

/** The settings document: the first thing a client requests, signed in or not. */
export const settingsRoutes = [
  route('GET /app_settings.json', ({ store, caller }) => {
    const { settings, languages, themeColours } = store.organisation;
    // Null stands for visitors and for members without a chosen language; both get the code
    // "default".
    const chosen = caller?.member.language ?? null;
    return {
      app_settings: settings,
      ...(themeColours && { theme_settings: { color: themeColours } }),
      available_languages: languages.map(({ phrases: _, ...language }) => language),
      language_map: phrasesFor(store, chosen),
      user_combined_code: chosen ?? 'default',
      ...(caller && { user_settings: { user_id: caller.member.id } }),
    };
  }),
];
