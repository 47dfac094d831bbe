import { useEffect, useRef, useState } from 'react';

/** Whether the end marker of a list is in view, or about to be. */
export function useScrollFetchMore() {
  const fetchMoreRef = useRef<HTMLDivElement>(null);
  const [scrollIsAtFetchMore, setScrollIsAtFetchMore] = useState(false);
  useEffect(() => {
    const marker = fetchMoreRef.current;
    if (!marker) return;
    const observer = new IntersectionObserver(
      (entries) => setScrollIsAtFetchMore(entries.at(-1)?.isIntersecting ?? false),
      { rootMargin: '20px' },
    );
    observer.observe(marker);
    return () => observer.disconnect();
  }, []);
  return { fetchMoreRef, scrollIsAtFetchMore };
}
