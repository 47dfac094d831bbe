import type { Store } from '.';

export interface Language {
  /** Name shown to members. */
  language: string;
  code: string;
  region: string;
}

/** The organisation's own settings, as far as a member or an administrator can change them. */
export interface Organisation {
  /** The `app_settings` of the settings document. */
  settings: Record<string, unknown>;
  languages: Language[];
  /** Colours beyond the two of the settings, once the branding editor has saved some. */
  themeColours?: Record<string, unknown>;
}

export function newOrganisation(): Organisation {
  return {
    settings: {},
    languages: [
      { language: 'English', code: 'en', region: 'US' },
      { language: 'Deutsch', code: 'de', region: 'DE' },
    ],
  };
}

/** The organisation's number, which live events and content carry. */
export const appIdOf = ({ organisation }: Store) => Number(organisation.settings.quibp_id);
