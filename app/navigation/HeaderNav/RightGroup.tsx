import { faMagnifyingGlass, faPlus, faUserPlus } from '@fortawesome/free-solid-svg-icons';
import { lazyOptional } from 'app/_helpers/lazy';
import { useTranslate } from 'app/_translate';
import { RightDrawerTypeMap } from 'app/navigation/RightDrawer/rightDrawerTypeMap';
import { routes } from 'app/navigation/routes';
import { styled } from 'lib/styling';
import { Suspense } from 'react';
import { Link } from 'react-router-dom';
import { useDrawerContext } from '../DrawerContext/DrawerContext';
import { RightDrawerType } from '../DrawerContext/RightDrawerType';
import { HeaderButton } from './HeaderButton';
import { HeaderProfileIcon } from './HeaderProfileIcon';
import { useHeaderParts } from './useHeaderParts';
import { useHeaderSearch } from './useHeaderSearch';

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
    <Group>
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
  height: 2.8125rem;
  color: inherit;

  img {
    max-width: 100%;
    max-height: 100%;
    object-fit: contain;
  }
`;
