import { returnFocus } from 'app/_components/Modals/overlays';
import { history } from 'app/_helpers/history';
import { isFocusLost } from 'app/_helpers/isFocusLost';
import { isReturnGuarded } from 'app/_helpers/unsavedWork/unsavedWork';
import {
  createContext,
  type ReactNode,
  type RefObject,
  use,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { createPath, parsePath } from 'react-router-dom';
import { readPaneUrl } from './readPaneUrl';

interface SplitPaneActions {
  /** Pass `animate: false` to skip the transition. */
  setShowDetails: (value: boolean, animate?: boolean) => void;
  /** Leaves what the URL opens beside the list, so that Back doesn't lead to it again. */
  returnToList: () => void;
  /** Does the same after it was deleted or archived. Back still leads to what was opened before. */
  leaveGoneItem: () => void;
  /** Shows the details that the URL names, unless the member has already returned to the list. */
  showDetailsOfUrl: () => void;
  /** For the panes themselves, while a screen has them. Returns what ends it. */
  registerPanes: () => () => void;
  /** Signals the current list to refetch. */
  setShouldRefetchList: (flag: boolean) => void;
  /** The element that holds the details. */
  details: RefObject<HTMLDivElement | null>;
  /** Opens a URL beside its list and goes on there, for what an action has made. */
  openDetails: (url: string) => void;
  /** Goes on where the details open, for members who opened them by keyboard. */
  focusDetails: () => void;
  /** Goes back to where `focusDetails` was called, if the focus would else be lost. */
  focusOpener: () => void;
  /**
   * Returns the focus from a part of the screen that closes. Its opener has to wait for it while
   * `openDetails` loads a screen: a second press would only open that part again.
   */
  focusOpenerOf: (closing: HTMLElement, opener: Element | null) => void;
}

const FOR_DETAILS = 'details';

/** Whether `openDetails` has just led to this entry, and nobody has gone on elsewhere meanwhile. */
export const isForDetails = () =>
  history.location.state === FOR_DETAILS && !history.isPop && isFocusLost();

const WARN_MESSAGE = 'You need to set SplitPaneContext as a parent of your component';
const warn = () => console.warn(WARN_MESSAGE);

// Three contexts, so that a change of pane doesn't re-render the list and each of its rows.
const SplitPaneContext = createContext({ hasPanes: false, showDetails: false, animate: true });
const RefetchContext = createContext(false);
const ActionsContext = createContext<SplitPaneActions>({
  setShowDetails: warn,
  returnToList: warn,
  leaveGoneItem: warn,
  showDetailsOfUrl: warn,
  registerPanes: () => warn,
  setShouldRefetchList: warn,
  details: { current: null },
  openDetails: warn,
  focusDetails: warn,
  focusOpener: warn,
  focusOpenerOf: warn,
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
  const [hasPanes, setHasPanes] = useState(false);
  const [shouldRefetchList, setShouldRefetchList] = useState(false);

  /** Key of the history entry at which the list was last chosen. */
  const listChosenAt = useRef<string>(undefined);

  const details = useRef<HTMLDivElement>(null);
  const opener = useRef<Element>(null);
  const isOpening = useRef(false);
  const actions = useMemo(() => {
    const setShowDetails = (value: boolean, isAnimated = true) => {
      listChosenAt.current = value ? undefined : history.location.key;
      if (!isAnimated) setAnimate(false);
      setShown(value);
    };
    const leaveDetails = (skipsOtherItems: boolean) => {
      const { list, listUrl } = readPaneUrl(createPath(history.location));
      // At once, since the screen takes a moment to render without the details.
      if (!listUrl || !isReturnGuarded(parsePath(listUrl).pathname ?? '')) setShowDetails(false);
      if (!listUrl) return;
      const isBesideList = (url: string) => readPaneUrl(url).list === list;
      const isList = (url: string) => isBesideList(url) && !readPaneUrl(url).listUrl;
      const maySkip = (url: string) => skipsOtherItems && isBesideList(url);
      if (!history.backTo(isList, maySkip)) void history.replace(listUrl);
    };
    const showDetailsOfUrl = () => {
      if (history.isPop || listChosenAt.current !== history.location.key)
        setShowDetails(true, false);
    };
    const focusDetails = () => {
      isOpening.current = false;
      // On a phone the slides take the focus along.
      if (details.current?.hasAttribute('inert')) return;
      if (!isFocusLost()) opener.current = document.activeElement;
      details.current?.focus({ preventScroll: true });
    };
    const focusOpener = () => {
      if (details.current) returnFocus(details.current, opener.current);
      opener.current = null;
    };
    const focusOpenerOf = (closing: HTMLElement, from: Element | null) => {
      if (isOpening.current) opener.current = from;
      else returnFocus(closing, from);
      isOpening.current = false;
    };
    return {
      setShowDetails,
      returnToList: () => leaveDetails(true),
      leaveGoneItem: () => leaveDetails(false),
      showDetailsOfUrl,
      registerPanes() {
        setHasPanes(true);
        return () => setHasPanes(false);
      },
      setShouldRefetchList,
      details,
      openDetails(url: string) {
        isOpening.current = true;
        void history.push(url, FOR_DETAILS);
      },
      focusDetails,
      focusOpener,
      focusOpenerOf,
    };
  }, []);
  // The timer starts after the render, so that a slow phone doesn't animate anyway.
  useEffect(() => {
    if (animate) return;
    const timer = setTimeout(setAnimate, WITHOUT_ANIMATION, true);
    return () => clearTimeout(timer);
  }, [animate]);

  const pane = useMemo(
    () => ({ hasPanes, showDetails, animate }),
    [hasPanes, showDetails, animate],
  );
  return (
    <ActionsContext value={actions}>
      <RefetchContext value={shouldRefetchList}>
        <SplitPaneContext value={pane}>{children}</SplitPaneContext>
      </RefetchContext>
    </ActionsContext>
  );
}

/** The setters alone. Never causes a re-render, so screens and rows should prefer it. */
export const useSplitPaneActions = () => use(ActionsContext);

export const useShouldRefetchList = () => use(RefetchContext);

/** Whether the details are shown. While not `enabled` it is false, and causes no re-render. */
export const useShowDetails = (enabled: boolean) => enabled && use(SplitPaneContext).showDetails;

/** The whole state with its setters. Re-renders on every change: for small components only. */
export const useSplitPaneContext = () => ({
  ...use(SplitPaneContext),
  ...useSplitPaneActions(),
  shouldRefetchList: useShouldRefetchList(),
});
