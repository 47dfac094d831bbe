import { useEffect, useState } from 'react';
import type { Toast } from './toastQueue';

/** Milliseconds before a toast hides. Restarts when the pointer or the focus leaves the toast. */
const HIDE_AFTER = 5000;

/**
 * Times a toast out, unless it is persistent, hovered or focused, and calls `onGone` after its exit
 * animation. Spread the result on the toast's element.
 */
export function useToastTimers(
  { id, persist, leaving, autoHideDuration = HIDE_AFTER }: Toast,
  exit: number,
  onTimedOut: (id: number) => void,
  onGone: (id: number) => void,
) {
  const [isPaused, setPaused] = useState(false);
  const [hideAfter, setHideAfter] = useState(autoHideDuration);
  const pause = () => setPaused(true);
  const resume = () => {
    setPaused(false);
    setHideAfter(HIDE_AFTER);
  };

  useEffect(() => {
    if (persist || isPaused || leaving) return;
    const timer = setTimeout(() => onTimedOut(id), hideAfter);
    return () => clearTimeout(timer);
  }, [id, persist, isPaused, leaving, hideAfter, onTimedOut]);

  useEffect(() => {
    if (!leaving) return;
    const timer = setTimeout(() => onGone(id), exit);
    return () => clearTimeout(timer);
  }, [id, leaving, exit, onGone]);

  return { onPointerEnter: pause, onPointerLeave: resume, onFocus: pause, onBlur: resume };
}
