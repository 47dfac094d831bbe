import type { AppSettings } from 'lib/settings/types';

/** The global object shared with legacy code and framed plugin pages. */
export interface OstelGlobal {
  appSettings?: Partial<AppSettings>;
  getCookie?: (key: string) => string | false;
  [member: string]: unknown;
}

declare global {
  interface Window {
    OSTEL?: OstelGlobal;
  }
}

/** Returns the global object, creating it on first use. */
export function ostel(): OstelGlobal {
  window.OSTEL ??= {};
  return window.OSTEL;
}
