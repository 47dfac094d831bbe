import type { EditableCollection } from 'app/vantor/hooks/collections/Collection';
import { createContext, type Dispatch, type ReactNode, useContext, useReducer } from 'react';
import { type CollectionSettingsAction, reducer } from './reducer';

interface CollectionSettingsValue {
  /** The working copy. */
  state: EditableCollection;
  dispatch: Dispatch<CollectionSettingsAction>;
}

const CollectionSettingsContext = createContext<CollectionSettingsValue | null>(null);

interface ProviderProps {
  collection: EditableCollection;
  children: ReactNode;
}

/** Holds the working copy of an open form. A refetch of the list leaves it alone. */
export function CollectionSettingsContextProvider({ collection, children }: ProviderProps) {
  const [state, dispatch] = useReducer(reducer, collection);
  return (
    <CollectionSettingsContext value={{ state, dispatch }}>{children}</CollectionSettingsContext>
  );
}

export function useCollectionSettingsContext() {
  const value = useContext(CollectionSettingsContext);
  if (!value) throw new Error('CollectionSettingsContextProvider is missing above this component');
  return value;
}
