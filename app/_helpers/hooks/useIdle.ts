import { useEffect, useState } from 'react';
import {
  type ActivityDetector,
  type ActivityOptions,
  createActivityDetector,
} from './activityDetector';

/**
 * Whether the member has stopped using the page. It watches while `enabled` and keeps its last
 * answer otherwise. Pass the same `options` object at each render: another one starts a new watch.
 */
export function useIdle(options: ActivityOptions, enabled: boolean) {
  const [isIdle, setIsIdle] = useState(false);
  const [activityDetector, setActivityDetector] = useState<ActivityDetector | null>(null);
  useEffect(() => {
    if (!enabled) return;
    const detector = createActivityDetector(setIsIdle, options);
    detector.start();
    setActivityDetector(detector);
    return detector.stop;
  }, [options, enabled]);
  return { isIdle, activityDetector };
}
