import type { OwnPhrases } from 'lib/phrases/en';
import type { Theme, ThemedDocument } from 'lib/theme/theme';

/** The organisation's settings that the client uses. Flags may be booleans, numbers or strings. */
export interface AppSettings {
  app_name: string;
  app_logo?: string;
  app_icon_url?: string;
  theme_color_a?: string;
  theme_color_b?: string | null;
  dark_mode_available?: unknown;
  auto_logout?: unknown;
  biometrics?: { enabled?: boolean };
  badge_settings?: { enabled?: boolean; unlimited_badges?: boolean };
  org_charts_settings?: { enabled?: boolean; viewOnly?: boolean };
  recurring_events_settings?: { enabled?: boolean };
  scheduled_posts_settings?: { enabled?: boolean };
  newsletter_settings?: { enabled?: boolean };
  paginated_comments_settings?: { pageSize?: number };
  graphql_settings?: {
    useServerless?: boolean;
    useAppSync?: boolean;
    appSyncAvailable?: boolean;
    uri?: string;
    wsUri?: string;
    appSyncUri?: string;
    appSyncApiKey?: string;
  };
  graphql_server?: string;
  /** The organisation's id, sent as `appId`. */
  quibp_id: number;
  profile_form_id?: number;
  cdn_url?: string;
  domain_name?: string;
  trusted_plugin_servers?: string[];
  prefer_session_storage?: number;
  mobile_versions?: { hide_mobile_overlay?: string[]; [platform: string]: unknown };
  mobile_info?: {
    /** The app's store pages. */
    itunes_app_link?: string;
    android_app_link?: string;
    /** URL prefixes that open the installed app. */
    apple_native_link?: string;
    android_native_link?: string;
  };
  hide_password_field?: unknown;
  password_reset_override?: string;
  about_us?: string;
  [setting: string]: unknown;
}

interface AvailableLanguage {
  language: string;
  code: string;
  region: string;
}

/** The response of `/app_settings.json`. */
export interface SettingsDocument extends ThemedDocument {
  app_settings?: AppSettings | null;
  available_languages?: AvailableLanguage[];
  language_map?: Record<string, string>;
  user_combined_code?: string;
  /** Present and filled only when the request carried a valid session. */
  user_settings?: unknown;
}

export interface LoadedSettings {
  app: AppSettings;
  availableLanguages: AvailableLanguage[];
  theme: Theme;
  /** The server's phrases. */
  languageMap: Record<string, string>;
  /** The client's own, for what the server has no phrase for. */
  ownPhrases: OwnPhrases;
  userLanguageCode: string;
  isAuthenticatedVersion: boolean;
}
