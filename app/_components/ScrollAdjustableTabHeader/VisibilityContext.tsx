import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

interface Visibility {
  /** The top row of the list header, with its buttons, is on screen. */
  visible: boolean;
  setVisible: (visible: boolean) => void;
}

const ScrollAdjustableTabHeaderVisibilityContext = createContext<Visibility | undefined>(undefined);

/** A screen places it around its list header. */
export function ScrollAdjustableTabHeaderVisibilityContextProvider(props: { children: ReactNode }) {
  const [visible, setVisible] = useState(false);
  const value = useMemo(() => ({ visible, setVisible }), [visible]);
  return (
    <ScrollAdjustableTabHeaderVisibilityContext value={value}>
      {props.children}
    </ScrollAdjustableTabHeaderVisibilityContext>
  );
}

/** Undefined outside the provider. */
export const useVisibilityContext = () => useContext(ScrollAdjustableTabHeaderVisibilityContext);
