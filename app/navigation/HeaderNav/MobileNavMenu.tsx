import { faBars, faChevronLeft } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { useDrawerContext } from 'app/navigation/DrawerContext';
import { useSplitPaneContext } from 'app/navigation/SplitPane';
import { StyledIcon } from './headerButtons';
import { IconContainer } from './IconContainer';

/** Opens the sidebar; on a phone that shows an entry's details it leads back to the list. */
export function MobileNavMenu() {
  const drawers = useDrawerContext();
  const { showDetails, setShowDetails } = useSplitPaneContext();
  const leadsBack = showDetails && drawers?.isMobile;
  const title = useTranslate({ id: leadsBack ? 'back_to_list' : 'open_menu' });
  return (
    <IconContainer>
      <StyledIcon
        icon={leadsBack ? faChevronLeft : faBars}
        title={title}
        onClick={(click) =>
          drawers?.handleHeaderNavClickAction(click, (event) =>
            leadsBack ? setShowDetails(false) : drawers.toggleSidebar()(event),
          )
        }
      />
    </IconContainer>
  );
}
