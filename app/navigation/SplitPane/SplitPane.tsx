import { FailureBoundary } from 'app/_components/FailureBoundary';
import { useHistory } from 'app/_helpers/history';
import type { ReactNode } from 'react';
import { useDrawerContext } from '../DrawerContext/DrawerContext';
import { Panes } from './Panes';

export interface SplitPaneProps {
  listComponent: ReactNode;
  detailsComponent: ReactNode;
}

/** A list and its selected item's details: one at a time on a phone, else side by side. */
export function SplitPane({ listComponent, detailsComponent }: SplitPaneProps) {
  const { key } = useHistory().location;
  const isMobile = useDrawerContext()?.isMobile ?? false;
  return (
    <Panes
      isMobile={isMobile}
      listComponent={<FailureBoundary resetKey={key}>{listComponent}</FailureBoundary>}
      detailsComponent={<FailureBoundary resetKey={key}>{detailsComponent}</FailureBoundary>}
    />
  );
}
