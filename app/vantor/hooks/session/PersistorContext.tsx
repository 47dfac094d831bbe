import type { CachePersistor } from 'app/vantor/client/persistor';
import { createContext, type ReactNode, useContext } from 'react';

const PersistorContext = createContext<CachePersistor | null>(null);

interface PersistorProviderProps {
  persistor: CachePersistor | null;
  children: ReactNode;
}

export const PersistorProvider = ({ persistor, children }: PersistorProviderProps) => (
  <PersistorContext value={persistor}>{children}</PersistorContext>
);

/** Controls for the persisted GraphQL cache, for developers. */
export const usePersistor = () => useContext(PersistorContext);
