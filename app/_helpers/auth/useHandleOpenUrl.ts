import { useLatest } from 'app/_helpers/hooks/useLatest';
import { type RefObject, useEffect } from 'react';
import { handleOpenURL, type LaunchListener } from './handleOpenURL';

const listeners = new Set<RefObject<LaunchListener>>();

/** A sign-in screen waiting for its result takes priority over the app's own navigation. */
function chosenListener() {
  const newestFirst = [...listeners].reverse();
  const chosen = newestFirst.find(({ current }) => current.setResponse) ?? newestFirst[0];
  return chosen?.current;
}

/** Listens for URLs that open the phone app while the component is mounted. */
export function useHandleOpenURL(listener: LaunchListener) {
  const latest = useLatest(listener);
  useEffect(() => {
    listeners.add(latest);
    window.handleOpenURL = (url) => handleOpenURL({ ...chosenListener(), url });
    return () => void listeners.delete(latest);
  }, [latest]);
}
