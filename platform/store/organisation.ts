import type { Store } from '.';

export interface Language {
  id: number;
  /** Name shown to members. */
  language: string;
  code: string;
  region: string;
  /** The organisation's own wording, by translation id. */
  phrases: Record<string, string>;
}

/** The organisation settings that members or administrators can change. */
export interface Organisation {
  /** The `app_settings` of the settings document. */
  settings: Record<string, unknown>;
  languages: Language[];
  /** Colours saved by the branding editor, in addition to the two in `settings`. */
  themeColours?: Record<string, unknown>;
}

export function newOrganisation(): Organisation {
  return {
    settings: {},
    languages: [
      { id: 1, language: 'English', code: 'en', region: 'US', phrases: {} },
      { id: 2, language: 'Deutsch', code: 'de', region: 'DE', phrases: {} },
    ],
  };
}

/** What the organisation's members read who have chosen this locale, or none. */
export function languageOf({ organisation }: Pick<Store, 'organisation'>, chosen: string | null) {
  const { languages } = organisation;
  return languages.find(({ code, region }) => `${code}-${region}` === chosen) ?? languages[0];
}

/** Its locale, such as "de-DE". */
export function localeOf(store: Pick<Store, 'organisation'>, chosen: string | null) {
  const language = languageOf(store, chosen);
  return language ? `${language.code}-${language.region}` : 'en-US';
}

/** The organisation's id, sent as `appId` in subscription events and content. */
export const appIdOf = ({ organisation }: Store) => Number(organisation.settings.quibp_id);
