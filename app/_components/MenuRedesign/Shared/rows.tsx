import { faPencil } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled, T6 } from 'lib/styling';
import type { MouseEventHandler } from 'react';
import { sidebarColor, sidebarColors } from './sidebarColors';

/**
 * The list that scrolls, with its bar in the colours of the menu. The last rows can leave the lower corner,
 * where administrators have buttons.
 */
export const StyledTreeComponent = styled.div`
  ${sidebarColors}
  box-sizing: border-box;
  width: 100%;
  height: 100%;
  padding-bottom: 3.5rem;
  overflow: hidden auto;
  overscroll-behavior: contain;
  &::-webkit-scrollbar-thumb {
    background: ${sidebarColor('selected')};
  }
`;

/** A row. Where there is a pointer, its controls wait until somebody is at it. */
export const StyledContainer = styled.div`
  position: relative;
  display: flex;
  align-items: center;
  height: 100%;
  color: ${sidebarColor('text')};
  cursor: pointer;
  user-select: none;
  outline: none;
  &:focus-visible {
    outline: 2px solid currentColor;
    outline-offset: -2px;
  }

  @media (hover: hover) {
    .favoriteIcon,
    .editItemIcon {
      position: absolute;
      right: 0;
      opacity: 0;
    }
    &:hover,
    &:focus-visible,
    &:focus-within {
      .favoriteIcon,
      .editItemIcon {
        position: relative;
        opacity: 0.6;
      }
    }
    .favoriteIcon:is(:hover, :focus-visible),
    .editItemIcon:is(:hover, :focus-visible) {
      opacity: 1;
    }
  }
`;

/** Icon and label. The row itself takes the clicks. */
export const StyledInnerContainer = styled.div`
  position: relative;
  display: flex;
  flex: 1;
  align-items: center;
  gap: 0.875rem;
  min-width: 0;
  height: 100%;
  margin: 0 1rem 0 15px;
  pointer-events: none;

  /* A control at the right end of the row. */
  & + * {
    margin: 0 0.5rem 0 -1rem;
  }
`;

export const StyledLabel = styled(T6)`
  flex: 1;
  min-width: 0;
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

/** Icons of all sizes have their middle in one line, which is also that of the collapsed sidebar. */
export const StyledIcon = styled.span`
  position: relative;
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  width: 1.5rem;
  height: 100%;
  color: ${sidebarColor('icon')};
`;

/** The highlight behind a row; the row chooses it by these two variables. */
export const StyledBackground = styled.div`
  position: absolute;
  inset: 1px 0.5rem;
  border-radius: 0.375rem;
  background: var(--row-background, ${sidebarColor('background')});
  filter: var(--row-filter, none);
`;

/** A control at the right end of a row. */
export const StyledRowButton = styled.button`
  position: relative;
  flex: none;
  width: 2.5rem;
  height: 2.5rem;
  padding: 0;
  border: 0;
  background: none;
  color: inherit;
  font-size: 0.875rem;
  cursor: pointer;
`;

/** Opens what can be changed of a row. */
export function StyledEditIcon({ onClick }: { onClick: MouseEventHandler }) {
  const label = useTranslate({ id: 'edit' });
  return (
    <StyledRowButton type="button" className="editItemIcon" aria-label={label} onClick={onClick}>
      <Glyph icon={faPencil} />
    </StyledRowButton>
  );
}
