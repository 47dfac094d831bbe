import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useCallback, useLayoutEffect, useRef, useState } from 'react';

const SHARE_ABOVE = 0.4;
const LEAST_OFFSET = 8;
const SETTLE_TIME = 200;

/** The top offset that puts a card slightly above centre; undefined until it has been measured. */
export function useCardOffset() {
  const card = useRef<HTMLDivElement>(null);
  const [offset, setOffset] = useState<number>();

  const measure = useCallback(() => {
    const free = window.innerHeight - (card.current?.offsetHeight ?? 0);
    setOffset(free > 0 ? free * SHARE_ABOVE : LEAST_OFFSET);
  }, []);
  const measureSettled = useDebounce(measure, SETTLE_TIME);

  useLayoutEffect(() => {
    const element = card.current;
    if (!element) return;
    measure();
    const observer = new ResizeObserver(measureSettled);
    observer.observe(element);
    return () => observer.disconnect();
  }, [measure, measureSettled]);

  return { card, offset, measure };
}
