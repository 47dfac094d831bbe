import { useEffect, useState } from 'react';
import type { Toast } from './toastQueue';

/** Milliseconds before a toast goes, counted anew when the member has turned away from it. */
const HIDE_AFTER = 5000;

/**
 * Times a toast out, unless it persists or the member is busy with it, and reports when its way out
 * has ended. Spread the result on the toast's element.
 */
export function useToastTimers(
  { id, persist, leaving, autoHideDuration = HIDE_AFTER }: Toast,
  exit: number,
  onTimedOut: (id: number) => void,
  onGone: (id: number) => void,
) {
  const [isHeld, setHeld] = useState(false);
  const [hideAfter, setHideAfter] = useState(autoHideDuration);
  const hold = () => setHeld(true);
  const release = () => {
    setHeld(false);
    setHideAfter(HIDE_AFTER);
  };

  useEffect(() => {
    if (persist || isHeld || leaving) return;
    const timer = setTimeout(() => onTimedOut(id), hideAfter);
    return () => clearTimeout(timer);
  }, [id, persist, isHeld, leaving, hideAfter, onTimedOut]);

  useEffect(() => {
    if (!leaving) return;
    const timer = setTimeout(() => onGone(id), exit);
    return () => clearTimeout(timer);
  }, [id, leaving, exit, onGone]);

  return { onPointerEnter: hold, onPointerLeave: release, onFocus: hold, onBlur: release };
}
