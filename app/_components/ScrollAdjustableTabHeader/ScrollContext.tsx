import {
  type ComponentType,
  createContext,
  type ReactNode,
  type RefObject,
  type UIEvent,
  useCallback,
  useContext,
  useMemo,
  useRef,
  useState,
} from 'react';
import { flushSync } from 'react-dom';
import { getPosition, type ScrollPosition, scrollStateTypes } from './getPosition';

type Reload = () => Promise<unknown>;

interface ScrollContextValue {
  /** The scrolling element; none outside a provider. */
  panel?: RefObject<HTMLDivElement | null>;
  setScrollState: (position: ScrollPosition) => void;
  /** The panel's scroll handler. */
  setIsScrolling: (event: UIEvent) => void;
  isScrollAtTop: boolean;
  isScrollAtBottom: boolean;
  isScrollInTransit: boolean;
  isScrollAtFetchMore: boolean;
  scrollStateTypes: typeof scrollStateTypes;
  /** The pull-to-refresh callback, registered by the current list. */
  reload?: Reload;
  setReload: (reload?: Reload) => void;
}

const WARN_MESSAGE = 'You need ScrollContextProvider around your components';
const warn = () => console.warn(WARN_MESSAGE);
const log = () => console.log(WARN_MESSAGE);

const at = (position: ScrollPosition) => ({
  isScrollAtTop: position === 'top',
  isScrollAtBottom: position === 'bottom',
  isScrollInTransit: position === 'inTransit',
  isScrollAtFetchMore: position === 'fetchMore',
  scrollStateTypes,
});

const ScrollContext = createContext<ScrollContextValue>({
  ...at('top'),
  setScrollState: warn,
  setIsScrolling: warn,
  setReload: log,
  reload() {
    log();
    return new Promise(() => {});
  },
});

/** Shares a panel's scroll position with its header and the list inside it. */
function ScrollContextProvider({ children }: { children: ReactNode }) {
  const panel = useRef<HTMLDivElement>(null);
  const [position, setScrollState] = useState<ScrollPosition>('top');
  const [reload, storeReload] = useState<Reload>();
  // A function given to a state setter would be called.
  const setReload = useCallback((next?: Reload) => storeReload(() => next), []);
  const setIsScrolling = useCallback(({ currentTarget }: UIEvent) => {
    const { parentElement } = currentTarget;
    if (!parentElement) return;
    const next = getPosition(currentTarget, parentElement);
    // With the scroll itself. A header that folds later moves a button away while it is pressed.
    flushSync(() => setScrollState(next));
  }, []);
  const value = useMemo(
    () => ({ ...at(position), panel, setScrollState, setIsScrolling, reload, setReload }),
    [position, reload, setIsScrolling, setReload],
  );
  return <ScrollContext value={value}>{children}</ScrollContext>;
}

export const useScrollContext = () => useContext(ScrollContext);

/** Gives each instance of a component a scroll position of its own. */
export function withScrollContextProvider<Props extends object>(Component: ComponentType<Props>) {
  return (props: Props) => (
    <ScrollContextProvider>
      <Component {...props} />
    </ScrollContextProvider>
  );
}
