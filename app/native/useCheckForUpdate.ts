import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { getBridge, isNative } from 'lib/bridge';
import { useCallback, useEffect, useRef } from 'react';

const CHECK_FOR_UPDATE_TIMEOUT = 120_000;

/**
 * Downloads new web content shortly after launch or resume, to be installed on the next launch.
 * Skipped while a manual update is running (`isUpdating`).
 */
export function useCheckForUpdate() {
  const isUpdating = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [, , getStoredValue] = useLocalStorage(LocalStorageKey.autoUpdate, 'true');

  const checkForUpdate = useCallback(() => {
    if (!isNative()) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      if (getStoredValue(LocalStorageKey.autoUpdate) !== 'true' || isUpdating.current) return;
      getBridge()?.updates?.sync({
        installMode: 'onNextRestart',
        mandatoryInstallMode: 'onNextRestart',
        ignoreFailedUpdates: false,
      });
    }, CHECK_FOR_UPDATE_TIMEOUT);
  }, [getStoredValue]);

  useEffect(checkForUpdate, [checkForUpdate]);
  return { checkForUpdate, isUpdating };
}
