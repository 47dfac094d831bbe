import { onceBackOnline } from 'lib/backOnline';
import { followSettings, preloadPhrases, withOwnPhrases } from 'lib/phrases';
import { useCallback, useEffect, useRef, useState } from 'react';
import { acceptSettings, LOADING_FAILED } from './acceptSettings';
import { fetchSettings, requestKey } from './settingsDocument';
import type { LoadedSettings } from './types';

const TIMEOUT_MS = 30_000;

/**
 * Loads the organisation's settings. `data` is null at first and keeps its value during a refetch.
 * If loads overlap, the newest wins, and the promises of older ones resolve with it. A refetch that
 * fails is no error while the session is the same: the app goes on with what it has.
 */
export function useSettingsLoader() {
  const [data, setData] = useState<LoadedSettings | null>(null);
  const [error, setError] = useState<Error | null>(null);
  const [awaitedLoad, setAwaitedLoad] = useState<number | null>(null);
  const newest = useRef({ load: 0, done: Promise.resolve() });
  const loadedFor = useRef<string>(undefined);
  const cancelRetry = useRef<() => void>(undefined);

  const refetch = useCallback(() => {
    cancelRetry.current?.();
    const load = newest.current.load + 1;
    const run = async () => {
      const phrases = preloadPhrases();
      const result = await fetchSettings();
      if (newest.current.load !== load) return newest.current.done;
      try {
        const accepted = acceptSettings(result);
        if (!accepted) return;
        const settings = await withOwnPhrases(accepted);
        if (newest.current.load !== load) return newest.current.done;
        loadedFor.current = requestKey();
        followSettings(settings);
        setData(settings);
        setError(null);
      } catch (failure) {
        const { message, cause } = failure as Error;
        console.error(message, cause);
        // The error's page is worded with them.
        await phrases;
        if (newest.current.load !== load) return newest.current.done;
        if (loadedFor.current === requestKey()) {
          cancelRetry.current = onceBackOnline(() => void refetch());
        } else {
          setError(failure as Error);
        }
      }
      setAwaitedLoad(null);
    };
    setAwaitedLoad(load);
    const done = run();
    newest.current = { load, done };
    return done;
  }, []);

  useEffect(() => {
    void refetch();
    return () => cancelRetry.current?.();
  }, [refetch]);

  // Time out, because startup, sign-in and sign-out all block on this. A late response still
  // applies.
  useEffect(() => {
    if (awaitedLoad === null) return;
    const timer = setTimeout(() => {
      if (loadedFor.current !== requestKey()) setError(new Error(LOADING_FAILED));
    }, TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [awaitedLoad]);

  return { data, error, refetch };
}
