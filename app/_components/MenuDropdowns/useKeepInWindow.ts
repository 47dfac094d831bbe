import { useEffect, useRef } from 'react';

const isInWindow = ({ top, right, bottom, left }: DOMRect) =>
  top >= 0 && left >= 0 && bottom <= window.innerHeight && right <= window.innerWidth;

/** Places a pop-over anew when its content has grown past the window's edge. */
export function useKeepInWindow<T extends HTMLElement>() {
  const content = useRef<T>(null);
  useEffect(() => {
    const element = content.current;
    if (!element) return;
    const observer = new ResizeObserver(() => {
      // Pop-overs find their place again whenever the window changes its size.
      if (!isInWindow(element.getBoundingClientRect())) window.dispatchEvent(new Event('resize'));
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return content;
}
