import { faBars, faChevronLeft } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { useDrawerContext } from '../DrawerContext/DrawerContext';
import { useSplitPaneContext } from '../SplitPane/SplitPaneContext';
import { StyledIcon } from './headerButtons';
import { IconContainer } from './IconContainer';

/** Opens the sidebar. Becomes a back button while a phone shows the details pane. */
export function MobileNavMenu() {
  const drawers = useDrawerContext();
  const { hasPanes, showDetails, returnToList } = useSplitPaneContext();
  const isBackButton = hasPanes && showDetails && drawers?.isMobile;
  const title = useTranslate({ id: isBackButton ? 'back_to_list' : 'open_menu' });
  return (
    <IconContainer>
      <StyledIcon
        icon={isBackButton ? faChevronLeft : faBars}
        title={title}
        onClick={(click) => {
          // The second half of a double click on the back button.
          if (!isBackButton && click.detail > 1) return;
          drawers?.handleHeaderNavClickAction(click, (event) =>
            isBackButton ? returnToList() : drawers.toggleSidebar()(event),
          );
        }}
      />
    </IconContainer>
  );
}
