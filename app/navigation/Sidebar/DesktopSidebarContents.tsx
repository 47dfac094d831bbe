import { faLock, faLockOpen, faPencil } from '@fortawesome/free-solid-svg-icons';
import { useMenuContext } from 'app/_components/MenuRedesign/Menu/Context/MenuContext';
import { sidebarColor } from 'app/_components/MenuRedesign/Shared/sidebarColors';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { useTranslate } from 'app/_translate';
import { useManagers } from 'app/vantor/hooks/user/query/useManagers';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { type FocusEvent, type PointerEvent, useLayoutEffect } from 'react';
import { routes } from '../routes';
import { SearchInput } from './SearchInput';
import type { SidebarVariantProps } from './SidebarVariantProps';
import { TopButton, TopLink, TopRow } from './TopRow';

interface DesktopSidebarContentsProps extends SidebarVariantProps {
  width: number;
  /** Disables the width transition. */
  isDragged: boolean;
}

/** The sidebar's contents. When unlocked, it expands on hover or focus. */
export function DesktopSidebarContents(props: DesktopSidebarContentsProps) {
  const { drawers, width, isDragged, children } = props;
  const { isSidebarLocked, toggleLocked, setSidebarExpanded } = drawers;
  const { shouldScrollIntoViewRef } = useMenuContext();
  const lockLabel = useTranslate({ id: isSidebarLocked ? 'unlock_menu' : 'lock_menu' });

  useLayoutEffect(() => {
    shouldScrollIntoViewRef.current = true;
  }, [shouldScrollIntoViewRef]);

  const leave = ({ currentTarget }: PointerEvent) => {
    // Stay expanded while keyboard focus is in the search field or the menu.
    if (!currentTarget.querySelector(':focus-visible')) setSidebarExpanded(false);
  };
  const blur = ({ currentTarget, relatedTarget }: FocusEvent) => {
    const isHere = currentTarget.contains(relatedTarget) || currentTarget.matches(':hover');
    if (!isHere) setSidebarExpanded(false);
  };
  return (
    <Contents
      style={{ width, transition: isDragged ? 'none' : undefined }}
      onPointerEnter={() => setSidebarExpanded(true)}
      onPointerLeave={leave}
      onFocus={() => setSidebarExpanded(true)}
      onBlur={blur}
    >
      <TopRow>
        <SearchInput />
        <EditMenuLink />
        <TopButton type="button" title={lockLabel} onClick={toggleLocked}>
          <Glyph icon={isSidebarLocked ? faLock : faLockOpen} />
        </TopButton>
      </TopRow>
      {children}
    </Contents>
  );
}

/** Link to the menu editor, for members who may use it. */
function EditMenuLink() {
  const { isSuperAdmin, isAppAdmin } = useGetMyUserAdminLevel();
  if (isSuperAdmin) return <Pencil />;
  return isAppAdmin ? <PencilForManagers /> : null;
}

/** App administrators can only edit the menu through an account that they may switch to. */
const PencilForManagers = () => (useManagers().data.length > 0 ? <Pencil /> : null);

function Pencil() {
  const label = useTranslate({ id: 'edit_menu' });
  return (
    <ShowHideWrapper id="menu-editor">
      <TopLink to={routes.menuEditor} title={label}>
        <Glyph icon={faPencil} />
      </TopLink>
    </ShowHideWrapper>
  );
}

/** `overflow: clip`, because with `hidden` focusing a cut-off control would scroll the sidebar. */
const Contents = styled.div`
  display: flex;
  flex-direction: column;
  height: 100%;
  overflow: clip;
  background: ${sidebarColor('background')};
  transition: width 0.25s ease;
  @media (prefers-reduced-motion: reduce) {
    transition: none;
  }
`;
