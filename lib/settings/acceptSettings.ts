import { HttpError } from 'lib/http';
import { ostel } from 'lib/ostel';
import { en } from 'lib/phrases/en';
import {
  arrivedSession,
  clearStaleSession,
  getSessionKey,
  isLoggedIn,
  keepSessionPerTab,
  storeSession,
} from 'lib/session/keys';
import { getMainDomain } from 'lib/session/mainDomain';
import { reload } from 'lib/session/reload';
import { sessionStore, store, supportsLocalStorage } from 'lib/session/storage';
import { buildThemeFromSettings } from 'lib/theme/theme';
import type { SettingsResult } from './settingsDocument';
import { isExempt } from './sharedHttpClient';
import type { AppSettings, LoadedSettings, SettingsDocument } from './types';

export const INVALID_MAIN_DOMAIN = 'INVALID MAIN DOMAIN';
export const LOADING_FAILED = 'The settings could not be loaded';

/** Whether an optional record of the document says anything. */
export const isFilled = (value: unknown) =>
  Boolean(value) && (typeof value !== 'object' || Object.keys(value as object).length > 0);

export function readDocument(document: SettingsDocument): LoadedSettings {
  return {
    app: (document.app_settings ?? {}) as AppSettings,
    availableLanguages: document.available_languages ?? [],
    theme: buildThemeFromSettings(document),
    languageMap: document.language_map ?? {},
    ownPhrases: en,
    userLanguageCode: document.user_combined_code ?? 'default',
    isAuthenticatedVersion: isFilled(document.user_settings),
  };
}

const RELOAD_COUNT_KEY = 'stale-session-reset';
/** One reload for this tab's session, and one for a second session shared by all tabs. */
const MAX_RELOADS = 2;

/**
 * Clears a session that the server no longer accepts, then reloads. Throws if the stale session
 * keeps coming back, to avoid a reload loop.
 */
function endStaleSession() {
  const starts = Number(sessionStore()?.getItem(RELOAD_COUNT_KEY));
  const next = arrivedSession();
  clearStaleSession();
  if (next && !isLoggedIn()) storeSession(next);
  if (starts >= MAX_RELOADS) {
    throw new Error('The server keeps answering as if nobody were signed in');
  }
  store(sessionStore(), RELOAD_COUNT_KEY, String(starts + 1));
  // The sign-out was for the stale session; don't apply it to one that another tab has started.
  if (window.location.pathname === '/logout') window.history.replaceState(null, '', '/');
  reload();
}

/**
 * Validates and applies the result of a settings request. Throws an error with a user-facing
 * message on failure. Returns null if the client is about to reload.
 */
export function acceptSettings(result: SettingsResult): LoadedSettings | null {
  try {
    if (result.status === 'rejected') throw result.reason;
    const settings = readDocument(result.value);
    const isStale = Boolean(getSessionKey()) && !settings.isAuthenticatedVersion;
    if (isStale && !isExempt(getMainDomain())) {
      endStaleSession();
      return null;
    }
    sessionStore()?.removeItem(RELOAD_COUNT_KEY);

    ostel().appSettings = settings.app;
    const keepsSessionsPerTab = !supportsLocalStorage();
    if (keepsSessionsPerTab) keepSessionPerTab();
    return settings;
  } catch (cause) {
    const isUnknownServer = cause instanceof HttpError && cause.status === 404;
    throw new Error(isUnknownServer ? INVALID_MAIN_DOMAIN : LOADING_FAILED, { cause });
  }
}
