import { createContext, type ReactNode, use, useEffect, useMemo, useState } from 'react';

const REQUEST_DURATION = 10;

const CommentsNavigationContext = createContext({
  shouldScrollIntoView: false,
  scrollIntoView: () => {},
  /** The request came from `commentOnPost`. */
  isForPost: false,
  /** Like `scrollIntoView`, and a stored reply draft becomes a comment on the post. */
  commentOnPost: () => {},
});

/** Lets a post's buttons ask the open comment box to scroll into view and take the focus. */
export function CommentsNavigationContextProvider({ children }: { children: ReactNode }) {
  const [request, setRequest] = useState<'scroll' | 'commentOnPost' | null>(null);
  useEffect(() => {
    if (!request) return;
    const timer = setTimeout(setRequest, REQUEST_DURATION, null);
    return () => clearTimeout(timer);
  }, [request]);
  const value = useMemo(
    () => ({
      shouldScrollIntoView: request !== null,
      scrollIntoView: () => setRequest('scroll'),
      isForPost: request === 'commentOnPost',
      commentOnPost: () => setRequest('commentOnPost'),
    }),
    [request],
  );
  return <CommentsNavigationContext value={value}>{children}</CommentsNavigationContext>;
}

export const useCommentsNavigation = () => use(CommentsNavigationContext);
