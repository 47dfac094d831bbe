import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

interface BlurContextValue {
  /** The right drawer is dimmed while the pointer is over the main screen. */
  isRightDrawerBlurred: boolean;
  setIsRightDrawerBlurred: (isBlurred: boolean) => void;
}

const BlurContext = createContext<BlurContextValue | null>(null);

export function BlurContextProvider({ children }: { children: ReactNode }) {
  const [isRightDrawerBlurred, setIsRightDrawerBlurred] = useState(false);
  const value = useMemo(
    () => ({ isRightDrawerBlurred, setIsRightDrawerBlurred }),
    [isRightDrawerBlurred],
  );
  return <BlurContext value={value}>{children}</BlurContext>;
}

export const useBlurContext = () => useContext(BlurContext);
