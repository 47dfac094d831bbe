import { useEffect, useRef } from 'react';

const isInWindow = ({ top, right, bottom, left }: DOMRect) =>
  top >= 0 && left >= 0 && bottom <= window.innerHeight && right <= window.innerWidth;

/** Repositions a popover when its content grows past the window's edge. */
export function useKeepInWindow<T extends HTMLElement>() {
  const content = useRef<T>(null);
  useEffect(() => {
    const element = content.current;
    if (!element) return;
    const observer = new ResizeObserver(() => {
      // Popovers reposition themselves on window resize.
      if (!isInWindow(element.getBoundingClientRect())) window.dispatchEvent(new Event('resize'));
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return content;
}
