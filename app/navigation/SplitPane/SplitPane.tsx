import type { ReactNode } from 'react';
import { useDrawerContext } from '../DrawerContext';
import { DesktopSplitPane } from './DesktopSplitPane';
import { MobileSplitPane } from './MobileSplitPane';

export interface SplitPaneProps {
  listComponent: ReactNode;
  detailsComponent: ReactNode;
}

/** A list and its selected item's details: one at a time on a phone, else side by side. */
export function SplitPane(panes: SplitPaneProps) {
  return useDrawerContext()?.isMobile ? (
    <MobileSplitPane {...panes} />
  ) : (
    <DesktopSplitPane {...panes} />
  );
}
