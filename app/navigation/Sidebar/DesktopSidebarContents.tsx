import { faLock, faLockOpen } from '@fortawesome/free-solid-svg-icons';
import { useMenuContext } from 'app/_components/MenuRedesign/Menu/Context/MenuContext';
import { sidebarColor, sidebarColors } from 'app/_components/MenuRedesign/Shared/sidebarColors';
import { useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { type FocusEvent, type PointerEvent, useLayoutEffect } from 'react';
import { EditMenuLink } from './EditMenuLink';
import { SearchInput } from './SearchInput';
import type { SidebarFormProps } from './SidebarFormProps';
import { TopButton, TopRow } from './TopRow';

interface DesktopSidebarContentsProps extends SidebarFormProps {
  width: number;
  /** Follows the pointer at once. */
  isDragged: boolean;
}

/** What the column holds. An unlocked one is wide while the pointer or the keyboard is in it. */
export function DesktopSidebarContents(props: DesktopSidebarContentsProps) {
  const { drawers, width, isDragged, children } = props;
  const { isSidebarLocked, toggleLocked, setSidebarExpanded } = drawers;
  const { shouldScrollIntoViewRef } = useMenuContext();
  const lockLabel = useTranslate({ id: isSidebarLocked ? 'unlock_menu' : 'lock_menu' });

  useLayoutEffect(() => {
    shouldScrollIntoViewRef.current = true;
  }, [shouldScrollIntoViewRef]);

  const leave = ({ currentTarget }: PointerEvent) => {
    // Whoever types in the search field or walks through the menu by keyboard is still here.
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
        <TopButton type="button" aria-label={lockLabel} title={lockLabel} onClick={toggleLocked}>
          <Glyph icon={isSidebarLocked ? faLock : faLockOpen} />
        </TopButton>
      </TopRow>
      {children}
    </Contents>
  );
}

/** Clipped, not hidden: a focused control in a hidden part would scroll the strip out of place. */
const Contents = styled.div`
  ${sidebarColors}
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
