import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from 'react';

interface RequiredFields {
  /** Briefly highlights all required items. */
  notifyRequiredFields: () => void;
  shouldBeNotified: boolean;
}

const SIGNAL_DURATION = 100;

const RequiredFieldsContext = createContext<RequiredFields | null>(null);

/** Lets one part of a post highlight the required items that the reader has yet to complete. */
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
