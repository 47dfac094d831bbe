/** The branding of a phone build that has not chosen its organisation yet. */
export interface BuildBranding {
  theme_color_a: string;
  app_logo: string;
  app_name: string;
  hide_password_field: 0 | 1;
  /** URL to open instead of the built-in password reset; empty for none. */
  password_reset_override: string;
  about_us?: string;
}

export const DEFAULT_PLUGIN_SERVER = 'https://plugins.brivell.example';

/** Package ids of the generic phone builds; the first is the default one. */
export const GENERIC_CUSTOM_APPS = ['com.brivell.connect'];

export const CUSTOM_APP_BRANDING: Record<string, BuildBranding> = {
  'com.brivell.connect': {
    theme_color_a: '#9E3C84',
    app_logo: '',
    app_name: 'Brivell',
    hide_password_field: 0,
    password_reset_override: '',
  },
};

/** Server URLs of branded phone builds where the URL can't be derived from the package id. */
export const overwriteBuildNamesMap: Record<string, string> = {};

/** Hosts of the platform's own sign-in and tools sites, which have no settings document. */
export const settingsHosts: string[] = [];

/** Main domains that get no session headers and never end a session by themselves. */
export const exemptDomains: string[] = [];

/** Base URL of the web font service; empty to load fonts from the page's own origin. */
const FONT_SERVICE = '';

export const GOOGLE_FONTS = `${FONT_SERVICE}/css2?family=Assistant:wght@200;300;400;600;700;800&display=swap`;

/** Base URL of the server with the store badges and the logo; empty for the page's own origin. */
const CONTENT_SERVER = '';

export const APPLE_DOWNLOAD_IMG_SRC = `${CONTENT_SERVER}/utils/images/store_badge/v1/app_store.svg`;
export const GOOGLE_PLAY_STORE_IMG_SRC = `${CONTENT_SERVER}/utils/images/store_badge/v1/play_store.png`;

/** For designs of organisations without a logo of their own; 455 by 100 pixels. */
export const FALLBACK_LOGO_SRC = `${CONTENT_SERVER}/utils/images/app_logo/v1/logo.png`;

/**
 * Base URL of the sign-in plugin's server; empty for the organisation's own. A generic phone build
 * must set it, since it starts without an organisation.
 */
const LOGIN_PLUGIN_SERVER = '';

/** Queries that the service worker may answer with a response up to an hour old, by name. */
export const CACHED_OPERATIONS: string[] = [];

export const CONFIG = {
  /** Offered in the editor's link popup. */
  productLink: { text: 'Brivell', url: 'https://brivell.example' },
  termsUrl: 'https://brivell.example/terms',
  loginPluginUrl: `${LOGIN_PLUGIN_SERVER}/plugincore/index.php/plugins/zzz_test_playground`,
  emailValidationHelpUrl: 'https://brivell.example/help/validate-email',
  emailSuppressionHelpUrl: 'https://brivell.example/help/email-suppression',
  /** How to set up the other side of a directory sync or sign-in server. */
  connectionHelpUrls: {
    azureSync: 'https://brivell.example/help/azure-sync',
    googleSync: 'https://brivell.example/help/google-sync',
    googleSignIn: 'https://brivell.example/help/google-sign-in',
  },
  /** For developers who publish a mini app's container from their own computer. */
  containerHelpUrls: {
    documentation: 'https://docs.docker.com',
    installCloudTool:
      'https://docs.aws.amazon.com/cli/latest/userguide/getting-started-install.html',
    installContainerTool: 'https://docs.docker.com/engine/install',
  },
  googleCalendarHelpUrl: 'https://support.google.com/calendar/answer/37100?hl=en',
  /** Base URL of the operator's help desk; empty for the organisation's own server. */
  helpDeskUrl: '',
  /** Stands in for the package id outside the phone app. */
  webPackageName: 'com.brivell.web',
  supportEmail: 'support@brivell.example',
  /** The map's tile server; `url` may hold {z}, {x}, {y} and {key}. Empty for the bundled outlines. */
  mapTiles: { url: '', key: '', attribution: '' },
  /** Where script plugins load their services from. Nothing is loaded for an empty one. */
  scriptServices: {
    /** Followed by "/widget/<app id>". */
    intercomChat: '',
    facebookPixel: '',
    /** Followed by "?id=<tag id>". */
    googlePixel: '',
    /** Followed by "#site=<site id>". */
    adTaxi: '',
    /** Followed by "/<account id>.js". */
    upscope: '',
    /** Followed by ".css", ".esm.js" and ".js". */
    skyslope: '',
  },
};
