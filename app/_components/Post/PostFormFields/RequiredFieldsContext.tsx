import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from 'react';

interface RequiredFields {
  /** Lets everything required draw attention to itself. */
  notifyRequiredFields: () => void;
  shouldBeNotified: boolean;
}

const SIGNAL_DURATION = 100;

const RequiredFieldsContext = createContext<RequiredFields | null>(null);

/** Connects what a reader still has to do in a post with whoever tells them so. */
export function RequiredFieldsContextProvider({ children }: { children: ReactNode }) {
  const [shouldBeNotified, setShouldBeNotified] = useState(false);
  const notifyRequiredFields = useCallback(() => {
    setShouldBeNotified(true);
    setTimeout(setShouldBeNotified, SIGNAL_DURATION, false);
  }, []);
  const value = useMemo(
    () => ({ notifyRequiredFields, shouldBeNotified }),
    [notifyRequiredFields, shouldBeNotified],
  );
  return <RequiredFieldsContext value={value}>{children}</RequiredFieldsContext>;
}

/** Null outside a post's own screen. */
export const useRequiredFieldsContext = () => useContext(RequiredFieldsContext);
