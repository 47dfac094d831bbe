import { type FocusEvent, useEffect, useEffectEvent, useRef } from 'react';
import { raiseOverlay } from './overlays';

/**
 * Keeps focus and keyboard inside a dialog while it is open, and gives the focus back to where it
 * came from. Spread the result on the dialog's outermost element; `box` is what takes the focus when
 * nothing inside asks for it.
 */
export function useOverlay(open: boolean, onEscape: () => void) {
  const layer = useRef<HTMLDivElement>(null);
  const box = useRef<HTMLDivElement>(null);
  const opener = useRef<Element | null>(null);
  const focused = useRef<HTMLElement>(null);
  const pressEscape = useEffectEvent(onEscape);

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
    const lower = raiseOverlay(layer.current, opener.current, () => pressEscape());
    if (!isInside) (focused.current ?? box.current)?.focus({ preventScroll: true });
    return lower;
  }, [open]);

  return { layer, box, onFocus };
}
