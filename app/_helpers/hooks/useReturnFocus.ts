import { isFocusLost } from 'app/_helpers/isFocusLost';
import { type FocusEvent, useEffect, useRef } from 'react';

/**
 * For a bar that a press on its own button removes: the focus returns to the control that it came
 * from or, if that is gone too, to what held it. Put the result on the bar as `onFocus`.
 */
export function useReturnFocus(isShown: boolean) {
  const origins = useRef<(HTMLElement | null | undefined)[]>([]);
  useEffect(() => {
    if (isShown) return;
    const origin = origins.current.find((element) => element?.isConnected);
    origins.current = [];
    if (isFocusLost()) origin?.focus({ preventScroll: true });
  }, [isShown]);

  return ({ currentTarget, relatedTarget }: FocusEvent) => {
    if (!(relatedTarget instanceof HTMLElement) || currentTarget.contains(relatedTarget)) return;
    origins.current = [relatedTarget, relatedTarget.parentElement?.closest('[tabindex]')];
  };
}
