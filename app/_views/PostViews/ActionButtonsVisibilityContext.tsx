import { useSplitPaneContext } from 'app/navigation/SplitPane/SplitPaneContext';
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

interface ActionButtonsVisibility {
  /** Whether the floating buttons show, because the header's buttons have scrolled out of view. */
  visible: boolean;
  setVisible: (visible: boolean) => void;
}

const ActionButtonsVisibilityContext = createContext<ActionButtonsVisibility | null>(null);

/** Lets a post's header toggle the floating action buttons. They are not shown in a dialog. */
export function ActionButtonsVisibilityContextProvider({ children }: { children: ReactNode }) {
  const { showDetails } = useSplitPaneContext();
  const [isWanted, setVisible] = useState(false);
  const visible = isWanted && showDetails;
  const value = useMemo(() => ({ visible, setVisible }), [visible]);
  return <ActionButtonsVisibilityContext value={value}>{children}</ActionButtonsVisibilityContext>;
}

/** Null outside a post's own view. */
export const useVisibilityContext = () => useContext(ActionButtonsVisibilityContext);
