import { type RefObject, type UIEvent, useCallback, useEffect, useRef, useState } from 'react';
import { getPosition } from './getPosition';

interface Pagination {
  /** Absent when there is no further page. */
  fetchMore?: () => Promise<unknown>;
  /** All fetched options, including hidden ones. */
  options: readonly unknown[];
  /** The frame around the list. */
  ref: RefObject<HTMLElement | null>;
}

const COOLDOWN_MS = 500;

/** Fetches the next page when a list is scrolled to its end, one page at a time. */
export function useOnScrollPagination({ fetchMore, options, ref }: Pagination) {
  const [fetchingMore, setFetchingMore] = useState(false);
  const cooldown = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(cooldown.current), []);

  const fetchPage = useCallback(async () => {
    if (fetchingMore || !fetchMore) return;
    setFetchingMore(true);
    // A failed page is retried on the next scroll.
    await fetchMore().catch(() => {});
    cooldown.current = setTimeout(() => setFetchingMore(false), COOLDOWN_MS);
  }, [fetchMore, fetchingMore]);

  // If most options are filtered out, the list may be too short to scroll: fetch more right away.
  const autoFetchedFor = useRef<readonly unknown[]>(undefined);
  useEffect(() => {
    const list = ref.current?.firstElementChild;
    if (!list || list.scrollHeight > list.clientHeight) return;
    if (fetchingMore || !fetchMore || autoFetchedFor.current === options) return;
    autoFetchedFor.current = options;
    void fetchPage();
  }, [ref, options, fetchMore, fetchingMore, fetchPage]);

  const previousScrollTop = useRef<number>(undefined);
  const handleOnScroll = ({ currentTarget }: UIEvent<HTMLElement>) => {
    const { scrollTop, clientHeight, scrollHeight, parentElement } = currentTarget;
    const position = getPosition({
      scrollTop,
      previousScrollTop: previousScrollTop.current,
      clientHeight,
      scrollHeight,
      parentHeight: parentElement?.clientHeight ?? clientHeight,
    });
    previousScrollTop.current = scrollTop;
    if (position === 'fetchMore' || position === 'bottom') void fetchPage();
  };
  return { handleOnScroll, fetchingMore };
}
