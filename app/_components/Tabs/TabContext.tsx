import { useContext } from 'react';
import {
  createSelectionContext,
  SelectionPanel,
  type SelectionPanelProps,
  SelectionProvider,
  type SelectionProviderProps,
} from './selection';

const TabContext = createSelectionContext('Tabs are not enclosed by TabContextProvider');

export const TabContextProvider = (props: SelectionProviderProps) => (
  <SelectionProvider context={TabContext} {...props} />
);

export const useTabContext = () => useContext(TabContext);

export const TabPanel = (props: SelectionPanelProps) => (
  <SelectionPanel context={TabContext} {...props} />
);
