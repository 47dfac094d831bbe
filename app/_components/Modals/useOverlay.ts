import { type FocusEvent, useEffect, useEffectEvent, useRef } from 'react';
import { pushOverlay } from './overlays';

/**
 * Traps the focus inside an open dialog, and restores it on close. `layer` and `onFocus` go on the
 * dialog's outermost element; `box` gets the focus unless something inside autofocuses.
 */
export function useOverlay(open: boolean, onEscape: () => void) {
  const layer = useRef<HTMLDivElement>(null);
  const box = useRef<HTMLDivElement>(null);
  const opener = useRef<Element | null>(null);
  const focused = useRef<HTMLElement>(null);
  const handleEscape = useEffectEvent(onEscape);

  const onFocus = ({ target, relatedTarget }: FocusEvent<HTMLElement>) => {
    if (!focused.current && !layer.current?.contains(relatedTarget)) opener.current = relatedTarget;
    focused.current = target;
  };

  useEffect(() => {
    if (!open || !layer.current) return;
    // A menu that opened the dialog has closed by now and handed the focus to its own button.
    const active = document.activeElement;
    const isInside = layer.current.contains(active);
    if (!isInside) opener.current = active;
    const removeOverlay = pushOverlay(layer.current, opener.current, () => handleEscape());
    if (!isInside) (focused.current ?? box.current)?.focus({ preventScroll: true });
    return removeOverlay;
  }, [open]);

  return { layer, box, onFocus };
}
