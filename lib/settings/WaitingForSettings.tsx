import { ErrorPage } from 'lib/components/ErrorPage';
import { GlobalLoader } from 'lib/components/GlobalLoader';
import { useEffect, useState } from 'react';
import { LOADING_FAILED } from './acceptSettings';

const PATIENCE = 30_000;

/** The page's spinner, then a way out of a server that does not answer. A late answer still counts. */
export function WaitingForSettings() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isLate ? (
    <ErrorPage showIcon showReloadButton message={LOADING_FAILED} />
  ) : (
    <GlobalLoader />
  );
}
