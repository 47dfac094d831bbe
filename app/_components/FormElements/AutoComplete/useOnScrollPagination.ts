import { type RefObject, type UIEvent, useCallback, useEffect, useRef, useState } from 'react';
import { getPosition } from './getPosition';

interface Pagination {
  /** Absent when there is no further page. */
  fetchMore?: () => Promise<unknown>;
  /** All that has been fetched, shown or not. */
  options: readonly unknown[];
  /** The frame around the list. */
  ref: RefObject<HTMLElement | null>;
}

const HOLD = 500;

/** Fetches the next page when a list is scrolled to its end, one page at a time. */
export function useOnScrollPagination({ fetchMore, options, ref }: Pagination) {
  const [fetchingMore, setFetchingMore] = useState(false);
  const hold = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(hold.current), []);

  const fetchPage = useCallback(async () => {
    if (fetchingMore || !fetchMore) return;
    setFetchingMore(true);
    // A page that fails is asked for again by the next scrolling.
    await fetchMore().catch(() => {});
    hold.current = setTimeout(() => setFetchingMore(false), HOLD);
  }, [fetchMore, fetchingMore]);

  // A list from which most entries are left out can't be scrolled, and would never be read on.
  const readOnFrom = useRef<readonly unknown[]>(undefined);
  useEffect(() => {
    const list = ref.current?.firstElementChild;
    if (!list || list.scrollHeight > list.clientHeight) return;
    if (fetchingMore || !fetchMore || readOnFrom.current === options) return;
    readOnFrom.current = options;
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
