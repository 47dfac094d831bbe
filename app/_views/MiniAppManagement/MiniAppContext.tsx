/*
 * Shares the id of the chosen cloud account among the components under one provider; it returns to
 * 0 when the provider is mounted anew.
 */
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

interface MiniAppContextValue {
  /** The id of the chosen cloud account; 0 for none. */
  selectedAccount: number;
  setSelectedAccount: (id: number) => void;
}

const MiniAppContext = createContext<MiniAppContextValue>({
  selectedAccount: 0,
  // Without a provider, choosing an account does nothing.
  setSelectedAccount: () => {},
});

export const useMiniAppContext = () => useContext(MiniAppContext);

export function MiniAppManagementProvider({ children }: { children: ReactNode }) {
  const [selectedAccount, setSelectedAccount] = useState(0);
  // Keeps the same object until the account changes, so other renders of the provider don't
  // re-render its consumers.
  const value = useMemo(() => ({ selectedAccount, setSelectedAccount }), [selectedAccount]);
  return <MiniAppContext value={value}>{children}</MiniAppContext>;
}
