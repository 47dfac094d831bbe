import { FailureBoundary } from 'app/_components/FailureBoundary';
import { useHistory } from 'app/_helpers/history';
import type { ReactNode } from 'react';
import { useDrawerContext } from '../DrawerContext';
import { DesktopSplitPane } from './DesktopSplitPane';
import { MobileSplitPane } from './MobileSplitPane';

export interface SplitPaneProps {
  listComponent: ReactNode;
  detailsComponent: ReactNode;
}

/** A list and its selected item's details: one at a time on a phone, else side by side. */
export function SplitPane({ listComponent, detailsComponent }: SplitPaneProps) {
  const { key } = useHistory().location;
  const panes = {
    listComponent: <FailureBoundary resetKey={key}>{listComponent}</FailureBoundary>,
    detailsComponent: <FailureBoundary resetKey={key}>{detailsComponent}</FailureBoundary>,
  };
  return useDrawerContext()?.isMobile ? (
    <MobileSplitPane {...panes} />
  ) : (
    <DesktopSplitPane {...panes} />
  );
}
