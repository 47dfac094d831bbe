import { FailureBoundary } from 'app/_components/FailureBoundary';
import { SelectItemToRead } from 'app/_components/SelectItemToRead';
import { history, useHistory } from 'app/_helpers/history';
import { type ReactNode, useLayoutEffect } from 'react';
import { useDrawerContext } from '../DrawerContext/DrawerContext';
import { Panes } from './Panes';
import { isForDetails, useSplitPaneActions } from './SplitPaneContext';

export interface SplitPaneProps {
  listComponent: ReactNode;
  /** Without one, the pane says that nothing is selected. */
  detailsComponent: ReactNode;
}

/** Takes the focus to what an action has opened, and back to the row that the member returns to. */
function useFocusOfEntry(entryKey: string) {
  const { focusDetails, focusOpener } = useSplitPaneActions();
  // Before the effects of the list, which may replace the entry with its own version of the URL.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each history entry
  useLayoutEffect(() => {
    if (history.isPop) focusOpener();
    else if (isForDetails()) focusDetails();
  }, [entryKey, focusDetails, focusOpener]);
}

/** Shows the list if nothing is open. On a phone, a link in a post leads here from the details. */
function useListWithoutDetails(hasDetails: boolean, entryKey: string) {
  const { setShowDetails } = useSplitPaneActions();
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each history entry
  useLayoutEffect(() => {
    if (!hasDetails) setShowDetails(false);
  }, [hasDetails, entryKey, setShowDetails]);
}

/** A list and its selected item's details: one at a time on a phone, else side by side. */
export function SplitPane({ listComponent, detailsComponent }: SplitPaneProps) {
  const { key } = useHistory().location;
  const { registerPanes } = useSplitPaneActions();
  useLayoutEffect(registerPanes, [registerPanes]);
  useFocusOfEntry(key);
  useListWithoutDetails(Boolean(detailsComponent), key);
  const isMobile = useDrawerContext()?.isMobile ?? false;
  return (
    <Panes
      isMobile={isMobile}
      listComponent={<FailureBoundary resetKey={key}>{listComponent}</FailureBoundary>}
      detailsComponent={
        <FailureBoundary resetKey={key}>{detailsComponent || <SelectItemToRead />}</FailureBoundary>
      }
    />
  );
}
