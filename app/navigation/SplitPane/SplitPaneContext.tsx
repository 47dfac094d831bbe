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
  /** On a phone the details take the list's place. */
  showDetails: boolean;
  /** Without `animate` the other side is there at once. */
  setShowDetails: (value: boolean, animate?: boolean) => void;
  animate: boolean;
  /** Asks the shown list to load again. */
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

/** Which side of a list and its details is shown; it outlives the screens. */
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
  // Counted from the drawing, so that a slow phone doesn't slide after all.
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
