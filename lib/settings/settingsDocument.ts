import { getBridge } from 'lib/bridge';
import { CUSTOM_APP_BRANDING, GENERIC_CUSTOM_APPS, settingsHosts } from 'lib/config';
import type { RequestOptions } from 'lib/http';
import { isRecord } from 'lib/isRecord';
import { getSessionKey } from 'lib/session/keys';
import { getMainDomain, isGenericNativeApp } from 'lib/session/mainDomain';
import { builtInPhrases } from './builtInPhrases';
import { createSharedHttpClient } from './sharedHttpClient';
import type { AppSettings, SettingsDocument } from './types';

export type SettingsResult = PromiseSettledResult<SettingsDocument>;

/** Fallback settings for when no organisation is known yet. */
function builtInDocument(): SettingsDocument {
  const [defaultBuild = ''] = GENERIC_CUSTOM_APPS;
  const build = isGenericNativeApp() ? getBridge()?.buildInfo?.packageName : undefined;
  return {
    app_settings: (CUSTOM_APP_BRANDING[build ?? defaultBuild] ?? {}) as AppSettings,
    language_map: builtInPhrases,
  };
}

/**
 * Requests the settings of the organisation that `server` belongs to. Rejects whatever else answers in
 * their place, such as a page that says that the server is being serviced.
 */
export async function requestDocument(
  server: string,
  options?: RequestOptions,
): Promise<SettingsDocument> {
  if (!server || settingsHosts.includes(window.location.host)) return builtInDocument();
  const client = createSharedHttpClient(server);
  const document = await client.get<SettingsDocument | null>('/app_settings.json', options);
  if (!document || !isRecord(document.app_settings)) {
    throw new TypeError('The answer is no settings document');
  }
  return document;
}

/** Which session and server the settings are for. */
export const requestKey = () => `${getMainDomain()} ${getSessionKey()}`;

const startRequest = () => ({
  key: requestKey(),
  // The loader has its own time limit, and still applies a late response.
  results: Promise.allSettled([requestDocument(getMainDomain(), { timeLimit: 0 })]),
});
let preloaded: ReturnType<typeof startRequest> | undefined;

/** Starts the request for the first `fetchSettings`, while the app's code is still downloading. */
export function preloadSettings() {
  preloaded = startRequest();
}

/**
 * Fetches the organisation's settings. If the session or the server changes while the request is in
 * flight, the response is outdated and the request is repeated.
 */
export async function fetchSettings(): Promise<SettingsResult> {
  const { key, results } = preloaded ?? startRequest();
  preloaded = undefined;
  const [result] = await results;
  return key === requestKey() ? result : fetchSettings();
}
