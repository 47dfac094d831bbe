import { resumeSession, sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { removeOldWork } from 'app/_helpers/unsavedWork/keptWork';
import { setWorkAside, setWorkAsideInTab } from 'app/_helpers/unsavedWork/unsavedWork';
import { onSignOutElsewhere } from 'lib/session/signOutAcrossTabs';
import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useMemo,
  useState,
} from 'react';

interface RootContextValue {
  isLoggedIn: boolean;
  setLoggedIn: (isLoggedIn: boolean) => void;
}

const RootContext = createContext<RootContextValue | null>(null);

/** Provides whether a member is signed in. */
export function RootContextProvider({ children }: { children: ReactNode }) {
  const [isLoggedIn, setLoggedIn] = useState(() => {
    removeOldWork();
    return resumeSession();
  });
  useEffect(() => {
    if (!isLoggedIn) return;
    return onSignOutElsewhere(({ isOnPurpose }) => {
      if (isOnPurpose) setWorkAsideInTab();
      else setWorkAside();
      void sessionChanged(null);
      setLoggedIn(false);
    });
  }, [isLoggedIn]);
  const value = useMemo(() => ({ isLoggedIn, setLoggedIn }), [isLoggedIn]);
  return <RootContext value={value}>{children}</RootContext>;
}

export function useRootContext() {
  const value = useContext(RootContext);
  if (!value) throw new Error('RootContextProvider is missing above this component');
  return value;
}

export function withRootContextProvider<P extends object>(Component: ComponentType<P>) {
  return function WithRootContext(props: P) {
    return (
      <RootContextProvider>
        <Component {...props} />
      </RootContextProvider>
    );
  };
}
