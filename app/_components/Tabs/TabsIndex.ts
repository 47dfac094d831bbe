export { RouteTab } from './RouteTab';
export { TabContextProvider, TabPanel, useTabContext } from './TabContext';
export { Tabs } from './Tabs';
