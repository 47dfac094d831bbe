import { useCallback, useEffect, useRef, useState } from 'react';
import { acceptSettings, LOADING_FAILED } from './acceptSettings';
import { askForSettings } from './settingsDocument';
import type { LoadedSettings } from './types';

const PATIENCE = 30_000;

/**
 * The organisation's settings: null until they are in, then kept while newer ones are on their way.
 * Of several loads the newest decides, and whoever waits for an older one waits for the newest.
 */
export function useSettingsLoader() {
  const [data, setData] = useState<LoadedSettings | null>(null);
  const [error, setError] = useState<Error | null>(null);
  const [awaitedLoad, setAwaitedLoad] = useState<number | null>(null);
  const newest = useRef({ load: 0, done: Promise.resolve() });

  const refetch = useCallback(() => {
    const load = newest.current.load + 1;
    const run = async () => {
      const answer = await askForSettings();
      if (newest.current.load !== load) return newest.current.done;
      try {
        const settings = acceptSettings(answer);
        if (!settings) return;
        setData(settings);
        setError(null);
      } catch (failure) {
        const { message, cause } = failure as Error;
        console.error(message, cause);
        setError(failure as Error);
      }
      setAwaitedLoad(null);
    };
    setAwaitedLoad(load);
    const done = run();
    newest.current = { load, done };
    return done;
  }, []);

  useEffect(() => void refetch(), [refetch]);

  // Starting, signing in and signing out all wait for the document. A late answer still counts.
  useEffect(() => {
    if (awaitedLoad === null) return;
    const timer = setTimeout(() => setError(new Error(LOADING_FAILED)), PATIENCE);
    return () => clearTimeout(timer);
  }, [awaitedLoad]);

  return { data, error, refetch };
}
