import { useContext } from 'react';
import {
  createSelectionContext,
  SelectionPanel,
  type SelectionPanelProps,
  SelectionProvider,
  type SelectionProviderProps,
} from '../Tabs/selection';

const ToggleContext = createSelectionContext('Toggle are not enclosed by ToggleContextProvider');

export const ToggleContextProvider = (props: SelectionProviderProps) => (
  <SelectionProvider context={ToggleContext} {...props} />
);

export const useToggleContext = () => useContext(ToggleContext);

export const TogglePanel = (props: SelectionPanelProps) => (
  <SelectionPanel context={ToggleContext} {...props} />
);
