import { TabPanel, useTabContext } from 'app/_components/Tabs/TabsIndex';
import { type ReactNode, useLayoutEffect } from 'react';
import { useScrollContext } from './ScrollContext';

/** A tab's panel. Clears the previous tab's pull-to-refresh callback when it is selected. */
export function ScrollTabPanel({ value, children }: { value: number; children?: ReactNode }) {
  const { selectedIndex } = useTabContext();
  const { setReload } = useScrollContext();
  const isSelected = selectedIndex === value;
  useLayoutEffect(() => {
    if (isSelected) setReload();
  }, [isSelected, setReload]);
  return <TabPanel value={value}>{children}</TabPanel>;
}
