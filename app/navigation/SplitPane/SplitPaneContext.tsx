import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useState,
} from 'react';

interface SplitPaneContextValue {
  /** On a phone the details replace the list. */
  showDetails: boolean;
  /** Pass `animate: false` to skip the transition. */
  setShowDetails: (value: boolean, animate?: boolean) => void;
  animate: boolean;
  /** Signals the current list to refetch. */
  shouldRefetchList: boolean;
  setShouldRefetchList: (flag: boolean) => void;
}

const WARN_MESSAGE = 'You need to set SplitPaneContext as a parent of your component';
const warn = () => console.warn(WARN_MESSAGE);

const SplitPaneContext = createContext<SplitPaneContextValue>({
  showDetails: false,
  setShowDetails: warn,
  animate: true,
  shouldRefetchList: false,
  setShouldRefetchList: warn,
});

const WITHOUT_ANIMATION = 100;

interface SplitPaneContextProviderProps {
  /** The side shown at first. */
  showDetails: boolean;
  children: ReactNode;
}

/** Tracks whether the list or the details are shown. The state survives screen changes. */
export function SplitPaneContextProvider({
  showDetails: isShownFirst,
  children,
}: SplitPaneContextProviderProps) {
  const [showDetails, setShown] = useState(isShownFirst);
  const [animate, setAnimate] = useState(true);
  const [shouldRefetchList, setShouldRefetchList] = useState(false);

  const setShowDetails = useCallback((value: boolean, isAnimated = true) => {
    if (!isAnimated) setAnimate(false);
    setShown(value);
  }, []);
  // The timer starts after the render, so that a slow phone doesn't animate anyway.
  useEffect(() => {
    if (animate) return;
    const timer = setTimeout(setAnimate, WITHOUT_ANIMATION, true);
    return () => clearTimeout(timer);
  }, [animate]);

  const value = useMemo(
    () => ({ showDetails, setShowDetails, animate, shouldRefetchList, setShouldRefetchList }),
    [showDetails, setShowDetails, animate, shouldRefetchList],
  );
  return <SplitPaneContext value={value}>{children}</SplitPaneContext>;
}

export const useSplitPaneContext = () => useContext(SplitPaneContext);
