import { HttpError } from 'lib/http';
import { ostel } from 'lib/ostel';
import { clearStaleSession, getSessionKey, keepSessionPerTab } from 'lib/session/keys';
import { getMainDomain } from 'lib/session/mainDomain';
import { reload } from 'lib/session/reload';
import { sessionStore, supportsLocalStorage } from 'lib/session/storage';
import { buildThemeFromSettings } from 'lib/theme/theme';
import type { SettingsAnswer } from './settingsDocument';
import { isExempt } from './sharedHttpClient';
import type { AppSettings, LoadedSettings, SettingsDocument } from './types';

export const INVALID_MAIN_DOMAIN = 'INVALID MAIN DOMAIN';
export const LOADING_FAILED = 'Loading of app settings has failed.';

const isRecord = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isFilled = (value: unknown) =>
  Boolean(value) && (typeof value !== 'object' || Object.keys(value as object).length > 0);

function readDocument(document: SettingsDocument): LoadedSettings {
  if (!isRecord(document)) throw new TypeError('The settings document is no JSON object');
  if (document.app_settings === null) throw new TypeError('The document holds no app settings');
  return {
    app: document.app_settings ?? ({} as AppSettings),
    availableLanguages: document.available_languages ?? [],
    theme: buildThemeFromSettings(document),
    languageMap: document.language_map ?? {},
    userLanguageCode: document.user_combined_code ?? 'default',
    isAuthenticatedVersion: isFilled(document.user_settings),
  };
}

const FRESH_STARTS = 'stale-session-reset';
/** One for the tab's own session, and one for another that all tabs share. */
const MOST_FRESH_STARTS = 2;

/**
 * A stored session that the server no longer honours goes, and the client starts afresh. When fresh
 * starts keep bringing a dead session back, they would for ever: that is a failure to show.
 */
function endStaleSession() {
  const starts = Number(sessionStore()?.getItem(FRESH_STARTS));
  clearStaleSession();
  if (starts >= MOST_FRESH_STARTS) {
    throw new Error('The server keeps answering as if nobody were signed in');
  }
  sessionStore()?.setItem(FRESH_STARTS, String(starts + 1));
  // The sign-out was meant for the dead session, not for one that another tab has begun since.
  if (window.location.pathname === '/logout') window.history.replaceState(null, '', '/');
  reload();
}

/**
 * Takes an answer into use, with everything that follows from it; throws what the member reads. Gives
 * nothing when the client is about to start afresh.
 */
export function acceptSettings(answer: SettingsAnswer): LoadedSettings | null {
  try {
    if (answer.status === 'rejected') throw answer.reason;
    const settings = readDocument(answer.value);
    const isStale = Boolean(getSessionKey()) && !settings.isAuthenticatedVersion;
    if (isStale && !isExempt(getMainDomain())) {
      endStaleSession();
      return null;
    }
    sessionStore()?.removeItem(FRESH_STARTS);

    ostel().appSettings = settings.app;
    const keepsSessionsPerTab = !supportsLocalStorage();
    if (keepsSessionsPerTab) keepSessionPerTab();
    return settings;
  } catch (cause) {
    const isUnknownServer = cause instanceof HttpError && cause.status === 404;
    throw new Error(isUnknownServer ? INVALID_MAIN_DOMAIN : LOADING_FAILED, { cause });
  }
}
