import { type SessionKeys, sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { getSessionKey, getSharedKey } from 'app/_helpers/auth/utils';
import { useEffect, useEffectEvent } from 'react';

const WAIT_TIMEOUT = 180_000;
const FOREGROUND_CHECK_DELAY = 1000;

interface Endings {
  /** A session has turned up meanwhile. */
  onSession: () => void;
  onTimeout: () => void;
  /** Somebody turned round at the identity provider. */
  onReturn: () => void;
}

function storedKeys(): SessionKeys | undefined {
  const [session_key, shared_key] = [getSessionKey(), getSharedKey()];
  return session_key && shared_key ? { session_key, shared_key } : undefined;
}

/** What can end a sign-in that goes on outside the app, besides an answer or an error of its own. */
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
    // The browser's back button can bring the page back as it was left, still waiting.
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
