import { useSplitPaneContext } from 'app/navigation/SplitPane';
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

interface ActionButtonsVisibility {
  /** The header's buttons have scrolled away, so others take their place. */
  visible: boolean;
  setVisible: (visible: boolean) => void;
}

const ActionButtonsVisibilityContext = createContext<ActionButtonsVisibility | null>(null);

/** Connects a post's header with the buttons that float over its end. A dialog has none of these. */
export function ActionButtonsVisibilityContextProvider({ children }: { children: ReactNode }) {
  const { showDetails } = useSplitPaneContext();
  const [isWanted, setVisible] = useState(false);
  const visible = isWanted && showDetails;
  const value = useMemo(() => ({ visible, setVisible }), [visible]);
  return <ActionButtonsVisibilityContext value={value}>{children}</ActionButtonsVisibilityContext>;
}

/** Null outside a post's own view. */
export const useVisibilityContext = () => useContext(ActionButtonsVisibilityContext);
