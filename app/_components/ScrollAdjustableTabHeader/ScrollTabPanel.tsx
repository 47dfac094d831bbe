import { useLayoutEffect, useRef } from 'react';
import type { SelectionPanelProps } from '../Tabs/selection';
import { TabPanel, useTabContext } from '../Tabs/TabContext';
import { useScrollContext } from './ScrollContext';

/** A tab's panel. Clears the previous tab's pull-to-refresh callback when it is selected. */
export function ScrollTabPanel(props: SelectionPanelProps) {
  const { value } = props;
  const { selectedIndex } = useTabContext();
  const { panel, setReload, setScrollState } = useScrollContext();
  const isSelected = selectedIndex === value;
  useLayoutEffect(() => {
    if (isSelected) setReload();
  }, [isSelected, setReload]);

  // All tabs share one scroller, so the next tab would open wherever this one was left.
  const wasSelected = useRef(isSelected);
  useLayoutEffect(() => {
    const isLeft = wasSelected.current && !isSelected;
    wasSelected.current = isSelected;
    const scroller = panel?.current;
    if (!isLeft || !scroller) return;
    scroller.scrollTop = 0;
    // After the scroll event, which leaves the header collapsed above a list that is still loading.
    const frame = requestAnimationFrame(() => scroller.scrollTop === 0 && setScrollState('top'));
    return () => cancelAnimationFrame(frame);
  }, [isSelected, panel, setScrollState]);
  return <TabPanel {...props} />;
}
