import {
  StyledBackground,
  StyledContainer,
  StyledInnerContainer,
  StyledLabel,
} from 'app/_components/MenuRedesign/Shared/rows';
import { sidebarColor } from 'app/_components/MenuRedesign/Shared/sidebarColors';
import { history } from 'app/_helpers/history';
import { inAppPath } from 'app/_helpers/inAppPath';
import { opensNewTab } from 'app/_helpers/opensNewTab';
import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';
import { hasOwnRoute } from 'app/navigation/routing/resolveRoute';
import { styled } from 'lib/styling';
import { parseAnyUrl } from 'lib/url';
import { FavoriteStar } from './FavoriteStar';
import { LinkNodeIcon } from './LinkNodeIcon';
import type { NodeProps } from './TreeNode';

/** A link to a room or a page. Clicking it closes the sidebar if that overlays the screen. */
export function LinkNode({ data, isSelected, isActive, labelId, item }: NodeProps) {
  const { id, href, svgIcon, iconUrl, name, parent, formType } = data;
  const drawers = useDrawerContext();
  const isExpanded = drawers?.isExpanded ?? true;
  const iconId = `${labelId}-icon`;
  return (
    <Row
      {...item}
      className={isSelected ? 'selected' : undefined}
      aria-labelledby={`${labelId} ${iconId}`}
      aria-current={isSelected ? 'page' : undefined}
      href={inAppPath(href)}
      onClick={(event) => {
        if (opensNewTab(event)) return;
        event.preventDefault();
        drawers?.toggleSidebar(false)(event);
        const path = href || '/';
        // A plugin's link may lead outside.
        const isOwnScreen = hasOwnRoute(parseAnyUrl(path)?.pathname ?? path);
        if (isOwnScreen) history.push(path);
        else history.pushWithinPress(path);
      }}
    >
      <StyledBackground style={isExpanded ? undefined : { inset: 0, borderRadius: 0 }} />
      <StyledInnerContainer>
        <LinkNodeIcon {...{ id, iconId, isExpanded, svgIcon, iconUrl, formType }} />
        <StyledLabel id={labelId}>{name}</StyledLabel>
      </StyledInnerContainer>
      {isExpanded && <FavoriteStar {...{ id, name, parent, isActive }} />}
    </Row>
  );
}

const Row = styled(StyledContainer.withComponent('a'))`
  text-decoration: none;
  -webkit-touch-callout: none;
  @media (hover: hover) {
    &:hover {
      --row-filter: brightness(1.3);
    }
  }
  &.selected {
    color: ${sidebarColor('textSelected')};
    --sidebar-icon: ${sidebarColor('iconSelected')};
    --row-background: ${sidebarColor('selected')};
    --row-filter: none;
  }
`;
