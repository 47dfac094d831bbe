import { faPencil } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled, T6 } from 'lib/styling';
import { sidebarColor, sidebarColors } from './sidebarColors';

/**
 * The scrolling list, with its scrollbar in the menu's colours. The bottom padding lets the last
 * rows scroll clear of the administrators' buttons.
 */
export const StyledTreeComponent = styled.div`
  ${sidebarColors}
  box-sizing: border-box;
  width: 100%;
  height: 100%;
  padding-bottom: 3.5rem;
  overflow: hidden auto;
  overscroll-behavior: contain;
  --scrollbar: ${sidebarColor('selected')};
`;

/** A row. On devices with hover, its controls only show on hover or focus. */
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

/** Centres icons of all sizes on one vertical axis, the middle of the collapsed sidebar. */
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

/** The highlight behind a row, which the row controls through these two CSS variables. */
export const StyledBackground = styled.div`
  position: absolute;
  inset: 1px 0.5rem;
  border-radius: 0.375rem;
  background: var(--row-background, ${sidebarColor('background')});
  filter: var(--row-filter, none);
  /* It would cover the row's outline. */
  @media (forced-colors: active) {
    background: none;
  }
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

/** The label of a category. */
export const StyledHeading = styled(StyledLabel)`
  color: ${sidebarColor('heading')};
  font-size: 0.75rem;
  letter-spacing: 0.04em;
  text-transform: uppercase;
`;

/** The "Show All" button. */
export const StyledPill = styled.button`
  width: 20rem;
  max-width: calc(100% - 1rem);
  height: 2rem;
  border: 1px solid ${sidebarColor('icon')};
  border-radius: 1rem;
  background: none;
  color: inherit;
  font: inherit;
  font-size: 0.875rem;
  font-weight: 600;
  cursor: pointer;
`;

interface StyledEditIconProps {
  /** The row's label. */
  name: string;
  /** The row is the tree's tab stop. */
  isActive: boolean;
  onClick: () => void;
}

/** A row's edit button. Its click doesn't reach the row. */
export function StyledEditIcon({ name, isActive, onClick }: StyledEditIconProps) {
  const label = useTranslate({ id: 'edit_menu_item', extraProps: { name } });
  return (
    <StyledRowButton
      type="button"
      className="editItemIcon"
      tabIndex={isActive ? 0 : -1}
      aria-label={label}
      onClick={(event) => {
        event.stopPropagation();
        onClick();
      }}
    >
      <Glyph icon={faPencil} />
    </StyledRowButton>
  );
}
