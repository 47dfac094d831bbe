import type { PopoverActions } from '@mui/material/Popover';
import { type RefObject, useLayoutEffect, useRef } from 'react';

const isInWindow = ({ top, right, bottom, left }: DOMRect) =>
  top >= 0 && left >= 0 && bottom <= window.innerHeight && right <= window.innerWidth;

/** Repositions a popover when its content grows past the window's edge, before the next paint. */
export function useKeepInWindow<T extends HTMLElement>(popover: RefObject<PopoverActions | null>) {
  const content = useRef<T>(null);
  useLayoutEffect(() => {
    const element = content.current;
    if (!element) return;
    const observer = new ResizeObserver(() => {
      if (!isInWindow(element.getBoundingClientRect())) popover.current?.updatePosition();
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, [popover]);
  return content;
}
