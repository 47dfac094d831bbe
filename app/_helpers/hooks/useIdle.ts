import { useEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import {
  type ActivityDetector,
  type ActivityOptions,
  createActivityDetector,
} from './activityDetector';

/**
 * Whether the member is idle. While not `enabled` it keeps returning the last value.
 * Pass a stable `options` object: a new one restarts the detector.
 */
export function useIdle(options: ActivityOptions, enabled: boolean) {
  const [isIdle, setIsIdle] = useState(false);
  const [activityDetector, setActivityDetector] = useState<ActivityDetector | null>(null);
  useEffect(() => {
    if (!enabled) return;
    const detector = createActivityDetector((next) => {
      // The activity that reveals a sleep goes on, and must not end the idle state unrendered.
      if (next) flushSync(() => setIsIdle(true));
      else setIsIdle(false);
    }, options);
    detector.start();
    setActivityDetector(detector);
    return detector.stop;
  }, [options, enabled]);
  return { isIdle, activityDetector };
}
