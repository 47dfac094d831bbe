export { ListItem } from './ListItem';
export { SplitPane } from './SplitPane';
export { SplitPaneContextProvider, useSplitPaneContext } from './SplitPaneContext';
