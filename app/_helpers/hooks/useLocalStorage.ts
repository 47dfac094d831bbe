import { useCallback, useState } from 'react';
import { useLatest } from './useLatest';

/** What the app keeps in local storage. Iframes can read and write any other key with a hyphen. */
export const LocalStorageKey = {
  downloadOverlayDismissed: 'download-overlay-dismissed',
  darkModeEnabled: 'dark-mode-enabled',
  listPaneDesktopWidth: 'list-pane-desktop-width',
  sidebarWidth: 'sidebar-width',
  rightDrawerWidthAddPost: 'right-drawer-width-add-post',
  fullScreenEditor: 'full-screen-editor',
  graphqlCache: 'graphql-cache',
  persist: 'persist',
  tempUsername: 'tempUsername',
  autoUpdate: 'autoUpdate',
  biometricAuth: 'biometricsAuth',
  keptWork: 'kept-work',
} as const;

export type LocalStorageKey = (typeof LocalStorageKey)[keyof typeof LocalStorageKey];

function read<T>(key: LocalStorageKey, fallback: T): T {
  const text = window.localStorage.getItem(key);
  return text ? JSON.parse(text) : fallback;
}

/**
 * A preference stored as JSON. Returns the value (read at mount), a setter, and a getter that reads
 * any key directly from storage. Components that share a key don't see each other's changes until
 * they remount.
 */
export function useLocalStorage<T>(key: LocalStorageKey, initialValue: T) {
  const [value, setState] = useState(() => {
    try {
      return read(key, initialValue);
    } catch (error) {
      console.log(error);
      return initialValue;
    }
  });
  const latest = useLatest({ value, initialValue });

  const setValue = useCallback(
    (next: T | ((value: T) => T)) => {
      const chosen = next instanceof Function ? next(latest.current.value) : next;
      setState(() => chosen);
      try {
        window.localStorage.setItem(key, JSON.stringify(chosen));
      } catch (error) {
        console.log(error);
      }
    },
    [key, latest],
  );

  const getStoredValue = useCallback(
    (otherKey: LocalStorageKey): T => {
      try {
        return read(otherKey, latest.current.initialValue);
      } catch {
        return latest.current.initialValue;
      }
    },
    [latest],
  );

  return [value, setValue, getStoredValue] as const;
}
