import { faMagnifyingGlass, faPlus, faUserPlus } from '@fortawesome/free-solid-svg-icons';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { KEEP_CLEAR } from 'app/_components/ToastNotifications/keepClear';
import { lazyOptional } from 'app/_helpers/lazy';
import { useTranslate } from 'app/_translate';
import { RightDrawerTypeMap } from 'app/navigation/RightDrawer/rightDrawerTypeMap';
import { routes } from 'app/navigation/routes';
import { QFrameAction } from 'app/plugins/qFrame/QFrameAction';
import { useQFrame } from 'app/plugins/qFrame/useQFrame';
import type { StyledIcon as IconData } from 'lib/icons/iconStyle';
import { styled } from 'lib/styling';
import { type MouseEventHandler, Suspense, useCallback, useState } from 'react';
import { Link } from 'react-router-dom';
import { useDrawerContext } from '../DrawerContext/DrawerContext';
import { RightDrawerType } from '../DrawerContext/RightDrawerType';
import { HeaderProfileIcon } from './HeaderProfileIcon';
import { StyledIcon, StyleIconContainer } from './headerButtons';
import { initialParts, updateParts } from './headerUpdate';
import { useHeaderSearch } from './useHeaderSearch';

/** The parts of the header that iframes can show or hide. */
function useHeaderParts() {
  const [parts, setParts] = useState(initialParts);
  const update = useCallback(
    ({ e }: { e: MessageEvent }) => setParts((current) => updateParts(current, e.data)),
    [],
  );
  useQFrame(QFrameAction.headerUpdate, update);
  return parts;
}

/** Lazy, because it pulls in the HTML sanitiser and few organisations use it. */
const RightLogo = lazyOptional(() => import('./RightLogo'));

/** The profile menu and the global actions. Iframes can show or hide all but the menu. */
export function RightGroup() {
  const { isShown, rightLogo } = useHeaderParts();
  const drawers = useDrawerContext();
  const search = useHeaderSearch();
  const invitePeople = useTranslate({ id: 'invite_people' });
  const newPost = useTranslate({ id: 'new_post' });
  const searchText = useTranslate({ id: 'search' });
  const goHome = useTranslate({ id: 'go_home' });
  return (
    <Group {...KEEP_CLEAR}>
      <HeaderProfileIcon />
      {isShown['#invitePplButton'] && (
        <HeaderButton
          id="invite-people"
          icon={faUserPlus}
          title={invitePeople}
          onClick={drawers?.toggleRightDrawer({ type: RightDrawerType.addUser })}
        />
      )}
      {isShown['#headerNewPost'] && (
        <HeaderButton
          id="nav-add-post"
          icon={faPlus}
          title={newPost}
          preload={RightDrawerTypeMap.addPost.component.preload}
          onClick={drawers?.toggleRightDrawer({ type: RightDrawerType.addPost })}
        />
      )}
      {isShown['#searchIcon'] && (
        <HeaderButton
          id="nav-search"
          icon={faMagnifyingGlass}
          title={searchText}
          onClick={search}
        />
      )}
      {isShown['#rightLogo'] && (
        <LogoLink to={routes.home} aria-label={goHome}>
          <Suspense>
            <RightLogo html={rightLogo} />
          </Suspense>
        </LogoLink>
      )}
    </Group>
  );
}

interface HeaderButtonProps {
  /** Name of the show/hide setting with which administrators can hide the button. */
  id: string;
  icon: IconData;
  title: string;
  onClick?: MouseEventHandler;
  /** Called on hover and focus, to load what the click will need. */
  preload?: () => void;
}

/** One of the buttons at the right end of the header. */
const HeaderButton = ({ id, preload, ...button }: HeaderButtonProps) => (
  <ShowHideWrapper id={id}>
    <StyleIconContainer onPointerEnter={preload} onFocus={preload}>
      <StyledIcon {...button} />
    </StyleIconContainer>
  </ShowHideWrapper>
);

const Group = styled.div`
  display: flex;
  flex: none;
  align-items: center;
  gap: 0.5rem;
`;

/** Contains the iframe's HTML, whatever styles it brings. */
const LogoLink = styled(Link)`
  display: flex;
  align-items: center;
  overflow: hidden;
  contain: layout paint;
  max-width: 30vw;
  height: min(2.8125rem, ${({ theme }) => theme.dimensions.headerHeight});
  color: inherit;

  img {
    max-width: 100%;
    max-height: 100%;
    object-fit: contain;
  }
`;
