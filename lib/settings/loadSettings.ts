/*
 * Loads the organisation's settings document and turns it into the settings that the app runs on.
 * The document comes from the built-in branding and phrases or from the server; `loadSettings`
 * then compares it with the stored session, publishes the app settings on the shared `ostel()`
 * object and fills absent fields with defaults. Whatever throws on the way is rethrown with one of
 * two fixed messages and the original as its `cause`.
 */
import { getBridge } from 'lib/bridge';
import { CUSTOM_APP_BRANDING, exemptDomains, GENERIC_CUSTOM_APPS, settingsHosts } from 'lib/config';
import { createHttpClient, HttpError } from 'lib/http';
import { ostel } from 'lib/ostel';
import { getAuthHeaders } from 'lib/session/headers';
import { clearStaleSession, getSessionKey, keepSessionPerTab } from 'lib/session/keys';
import { getMainDomain, isGenericNativeApp } from 'lib/session/mainDomain';
import { reload } from 'lib/session/reload';
import { buildThemeFromSettings } from 'lib/theme/theme';
import { builtInPhrases } from './builtInPhrases';
import type { AppSettings, LoadedSettings, SettingsDocument } from './types';

export const INVALID_MAIN_DOMAIN = 'INVALID MAIN DOMAIN';
const LOADING_FAILED = 'Loading of app settings has failed.';

const isExempt = (domain: string) => exemptDomains.includes(domain);

/** A client for the library's own requests to the organisation's server. */
export function createSharedHttpClient(baseAddress?: string) {
  const session = isExempt(baseAddress ?? getMainDomain()) ? {} : getAuthHeaders();
  return createHttpClient({ ...session, 'x-requested-with': 'XMLHttpRequest' }, baseAddress);
}

/** What a client shows that knows no organisation yet. */
function builtInDocument(): SettingsDocument {
  // Outside a generic native app, or when the bridge reports no package name, the first generic
  // app supplies the branding.
  const [defaultBuild = ''] = GENERIC_CUSTOM_APPS;
  const build = isGenericNativeApp() ? getBridge()?.buildInfo?.packageName : undefined;
  return {
    app_settings: CUSTOM_APP_BRANDING[build ?? defaultBuild] as AppSettings | undefined,
    language_map: builtInPhrases,
  };
}

/**
 * `{}` and `[]` count as empty, like null and 0, whereas `{ id: 1 }` is filled.
 */
const isFilled = (value: unknown) =>
  Boolean(value) && (typeof value !== 'object' || Object.keys(value as object).length > 0);

async function fetchDocument(domain: string): Promise<SettingsDocument> {
  if (!domain || settingsHosts.includes(window.location.host)) return builtInDocument();
  return createSharedHttpClient().get<SettingsDocument>('/app_settings.json');
}

/** Fetches the organisation's settings document and everything that follows from it. */
export async function loadSettings(): Promise<LoadedSettings> {
  try {
    const domain = getMainDomain();
    const document = await fetchDocument(domain);
    const isAuthenticatedVersion = isFilled(document.user_settings);
    // A key is stored but the answer has no user settings, so the session was not accepted. Exempt
    // domains are left out because their requests carry no session, which makes an anonymous
    // answer normal.
    if (!isExempt(domain) && getSessionKey() && !isAuthenticatedVersion) {
      clearStaleSession();
      reload();
    }
    // Null is a failure, but an absent field, as for a build without branding, becomes an empty
    // object below.
    if (document.app_settings === null) throw new Error('no app settings');

    const app = document.app_settings ?? ({} as AppSettings);
    ostel().appSettings = app;
    if (app.prefer_session_storage === 1) keepSessionPerTab();
    return {
      app,
      availableLanguages: document.available_languages ?? [],
      theme: buildThemeFromSettings(document),
      languageMap: document.language_map ?? {},
      userLanguageCode: document.user_combined_code ?? 'default',
      isAuthenticatedVersion,
    };
  } catch (cause) {
    // A 404 means that no organisation answers at this domain; other failures, including the error
    // thrown above, get the general message.
    const unknownServer = cause instanceof HttpError && cause.status === 404;
    throw new Error(unknownServer ? INVALID_MAIN_DOMAIN : LOADING_FAILED, { cause });
  }
}
