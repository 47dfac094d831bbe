import { createContext, type ReactNode, use, useEffect, useMemo, useState } from 'react';

const REQUEST_DURATION = 10;

const CommentsNavigationContext = createContext({
  shouldScrollIntoView: false,
  scrollIntoView: () => {},
});

/** Lets a post's buttons ask the open comment box to scroll into view and take the focus. */
export function CommentsNavigationContextProvider({ children }: { children: ReactNode }) {
  const [shouldScrollIntoView, setShouldScroll] = useState(false);
  useEffect(() => {
    if (!shouldScrollIntoView) return;
    const timer = setTimeout(setShouldScroll, REQUEST_DURATION, false);
    return () => clearTimeout(timer);
  }, [shouldScrollIntoView]);
  const value = useMemo(
    () => ({ shouldScrollIntoView, scrollIntoView: () => setShouldScroll(true) }),
    [shouldScrollIntoView],
  );
  return <CommentsNavigationContext value={value}>{children}</CommentsNavigationContext>;
}

export const useCommentsNavigation = () => use(CommentsNavigationContext);
