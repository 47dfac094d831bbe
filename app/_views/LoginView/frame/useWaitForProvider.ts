import { type SessionKeys, sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { getSessionKey, getSharedKey } from 'app/_helpers/auth/utils';
import { useEffect, useEffectEvent } from 'react';

const WAIT_TIMEOUT = 180_000;
const FOREGROUND_CHECK_DELAY = 1000;

interface Endings {
  /** Session keys were found in storage when the app resumed. */
  onSession: () => void;
  onTimeout: () => void;
  /** The user came back from the identity provider with the browser's back button. */
  onReturn: () => void;
}

function storedKeys(): SessionKeys | undefined {
  const [session_key, shared_key] = [getSessionKey(), getSharedKey()];
  return session_key && shared_key ? { session_key, shared_key } : undefined;
}

/** Ends the wait for an external sign-in that reports neither a result nor an error. */
export function useWaitForProvider(wait: boolean, endings: Endings) {
  const timeOut = useEffectEvent(endings.onTimeout);
  const turnBack = useEffectEvent(endings.onReturn);
  const lookForSession = useEffectEvent(async () => {
    const keys = storedKeys();
    if (!keys) return;
    await sessionChanged(keys);
    endings.onSession();
  });

  useEffect(() => {
    if (!wait) return;
    const timer = setTimeout(() => timeOut(), WAIT_TIMEOUT);
    let check: ReturnType<typeof setTimeout>;
    const onResume = () => {
      clearTimeout(check);
      check = setTimeout(() => lookForSession(), FOREGROUND_CHECK_DELAY);
    };
    // The back/forward cache can restore the page while it is still in the waiting state.
    const onPageShow = ({ persisted }: PageTransitionEvent) => persisted && turnBack();
    document.addEventListener('resume', onResume);
    window.addEventListener('pageshow', onPageShow);
    return () => {
      clearTimeout(timer);
      clearTimeout(check);
      document.removeEventListener('resume', onResume);
      window.removeEventListener('pageshow', onPageShow);
    };
  }, [wait]);
}
