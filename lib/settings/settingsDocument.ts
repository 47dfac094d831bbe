import { getBridge } from 'lib/bridge';
import { CUSTOM_APP_BRANDING, GENERIC_CUSTOM_APPS, settingsHosts } from 'lib/config';
import { getSessionKey } from 'lib/session/keys';
import { getMainDomain, isGenericNativeApp } from 'lib/session/mainDomain';
import { builtInPhrases } from './builtInPhrases';
import { createSharedHttpClient } from './sharedHttpClient';
import type { AppSettings, SettingsDocument } from './types';

export type SettingsAnswer = PromiseSettledResult<SettingsDocument>;

/** What a client shows that knows no organisation yet. */
function builtInDocument(): SettingsDocument {
  const [defaultBuild = ''] = GENERIC_CUSTOM_APPS;
  const build = isGenericNativeApp() ? getBridge()?.buildInfo?.packageName : undefined;
  return {
    app_settings: CUSTOM_APP_BRANDING[build ?? defaultBuild] as AppSettings | undefined,
    language_map: builtInPhrases,
  };
}

async function requestDocument(): Promise<SettingsDocument> {
  if (!getMainDomain() || settingsHosts.includes(window.location.host)) return builtInDocument();
  return createSharedHttpClient().get<SettingsDocument>('/app_settings.json');
}

const whoAsks = () => `${getMainDomain()} ${getSessionKey()}`;

/**
 * The organisation's settings document as its server answers it now. An answer that comes in after a
 * sign-in, a sign-out or a change of server was meant for somebody else, so it is asked for again.
 */
export async function askForSettings(): Promise<SettingsAnswer> {
  const asker = whoAsks();
  const [answer] = await Promise.allSettled([requestDocument()]);
  return asker === whoAsks() ? answer : askForSettings();
}
