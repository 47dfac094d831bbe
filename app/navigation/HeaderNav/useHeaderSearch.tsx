/*
 * Supplies the click handler of the header's search button. With the plugin active it opens a
 * dialog, which receives `handleAdvancedSearch` and can thus lead on to the search screen;
 * otherwise the click goes there directly.
 */
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalContainerType } from 'app/_components/Modals/ModalOptions';
import { ModalType } from 'app/_components/Modals/ModalType';
import { SearchStandIn } from 'app/_components/SearchStandIn';
import { usePreloadAfterFirstList } from 'app/_helpers/firstList';
import { history } from 'app/_helpers/history';
import { screens } from 'app/navigation/routing/screens';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import { useKeywordSearchPlugin } from 'app/vantor/hooks/plugins/kinds/useKeywordSearchPlugin';
import type { MouseEvent } from 'react';
import { useDrawerContext } from '../DrawerContext/DrawerContext';
import { searchUrl } from './searchUrl';

const DIALOG_WIDTH = '32rem';

/** Opens the search-as-you-type dialog if its plugin is active, else the search screen. */
export function useHeaderSearch() {
  const drawers = useDrawerContext();
  const { setShowDetails } = useSplitPaneActions();
  const { isActive, listItemType } = useKeywordSearchPlugin();
  const { openModal } = useModal();
  // Called whether or not the plugin is active, since the dialog can lead to this screen too.
  usePreloadAfterFirstList(screens.SearchView);

  const handleAdvancedSearch = (click: MouseEvent, query?: string) =>
    drawers?.handleHeaderNavClickAction(click, (event) => {
      drawers.toggleSidebar(false)(event);
      // Resets the split pane before the route changes, so the search does not start on the
      // details pane.
      setShowDetails(false);
      // `isToType` recognises this state as a search opened for typing. Without a query the URL
      // ends in an empty `q`.
      history.push(searchUrl(query), { focus: true });
    });

  return (click: MouseEvent) => {
    if (!isActive) return handleAdvancedSearch(click);
    const width = drawers?.isMobile ? '100%' : DIALOG_WIDTH;
    const frame = {
      hideLazyLoader: true,
      standIn: <SearchStandIn />,
      containerType: ModalContainerType.slim,
      width,
    };
    openModal(ModalType.keywordSearch, frame, { handleAdvancedSearch, listItemType });
  };
}
