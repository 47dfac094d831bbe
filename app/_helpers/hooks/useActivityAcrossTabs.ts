import { announceActivity, onActivityElsewhere } from 'lib/session/activityAcrossTabs';
import { useEffect } from 'react';
import type { ActivityDetector } from './activityDetector';
import { throttle } from './rateLimit';

const MINUTE = 60_000;
/** Only what a person does: a dialog that opens also causes focus and mouse events. */
const INPUT = ['keydown', 'pointerdown', 'wheel'];

/** A member who is active in one tab is not idle in the others. */
export function useActivityAcrossTabs(detector: ActivityDetector | null) {
  useEffect(() => {
    if (!detector) return;
    const announce = throttle(announceActivity, MINUTE);
    const listening = new AbortController();
    const seen = { capture: true, passive: true, signal: listening.signal };
    for (const type of INPUT) window.addEventListener(type, announce, seen);
    const unsubscribe = onActivityElsewhere(detector.start);
    return () => {
      listening.abort();
      announce.cancel();
      unsubscribe();
    };
  }, [detector]);
}
