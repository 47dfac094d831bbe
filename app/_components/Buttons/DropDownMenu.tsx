/*
 * Turns a list of items into a popover with one row per item. The caller owns the open state: a
 * choice runs the item's own handler and then the popover's `onClose`, to which the caller has to
 * respond by closing. `MenuRows` gets the same close function as its `onLeave`. Dividers and
 * actions differ in element and style but share their icon and click handling.
 */
import type { PopoverProps } from '@mui/material/Popover';
import { MenuRows } from 'app/_components/MenuDropdowns/MenuRows';
import { Popover } from 'app/_components/Popover';
import { Glyph } from 'lib/components/Glyph';
import { Icon } from 'lib/components/Icon';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { stackingLevels, styled } from 'lib/styling';
import type { MouseEvent, ReactNode } from 'react';

export interface DropDownMenuItem {
  /**
   * Used as the React key, so it must be unique within one menu.
   */
  id: string;
  /** A divider is the heading of the rows below it. */
  type?: 'divider' | 'action';
  label?: ReactNode;
  icon?: StyledIcon | null;
  /** Rendered instead of `icon`; ignored unless `icon` is set. */
  iconComponent?: ReactNode;
  iconInCircle?: boolean;
  onClick?: (event: MouseEvent) => void;
}

interface DropDownMenuProps extends PopoverProps {
  items?: DropDownMenuItem[];
}

/** A light menu at the bottom right corner of its anchor. Selecting an item closes it. */
export function DropDownMenu({ items = [], ...popover }: DropDownMenuProps) {
  // MUI's `onClose` expects a reason, and a choice reports 'backdropClick'. A caller therefore
  // can't tell a choice from a click outside by the reason alone.
  const close = (event: object) => popover.onClose?.(event, 'backdropClick');
  // The spread follows the defaults, so a caller can replace the origins and the transition.
  // `className` comes after it, because the caller's class has to be joined with `dropdown-root`
  // rather than replace it.
  return (
    <Sheet
      anchorOrigin={{ vertical: 'bottom', horizontal: 'right' }}
      transformOrigin={{ vertical: 'top', horizontal: 'right' }}
      transitionDuration={0}
      {...popover}
      className={`dropdown-root ${popover.className ?? ''}`}
    >
      <MenuRows open={popover.open} anchorEl={popover.anchorEl} onLeave={close}>
        {items.map((item) => {
          // The item's handler runs before the close call, so if it throws, the close call isn't
          // reached.
          const choose = (event: MouseEvent) => {
            item.onClick?.(event);
            close(event);
          };
          const content = (
            <>
              <ItemIcon {...item} />
              {item.label}
            </>
          );
          // An item without a `type` becomes an action row. The `tabIndex` of -1 takes rows out of
          // the Tab order, so focus has to be moved to them by script.
          return item.type === 'divider' ? (
            <Heading key={item.id} onClick={choose}>
              {content}
            </Heading>
          ) : (
            <Row key={item.id} type="button" role="menuitem" tabIndex={-1} onClick={choose}>
              {content}
            </Row>
          );
        })}
      </MenuRows>
    </Sheet>
  );
}

/**
 * Gets the whole item by spread. With `iconInCircle`, the circle surrounds `iconComponent` or,
 * without one, a glyph of the icon. Otherwise `iconComponent` is returned bare, without the right
 * margin that `PlainIcon` adds.
 */
function ItemIcon({ icon, iconComponent, iconInCircle }: DropDownMenuItem) {
  if (!icon) return null;
  if (iconInCircle) return <Circle>{iconComponent ?? <Glyph icon={icon} />}</Circle>;
  return iconComponent ?? <PlainIcon icon={icon} size={1.6} />;
}

/**
 * The `> * + *` selector draws a line above each child of the menu but the first, where it would
 * double the sheet's own border.
 */
const Sheet = styled(Popover)`
  z-index: ${stackingLevels.menu} !important;

  .MuiPopover-paper {
    border: 2px solid ${({ theme }) => theme.color.neutral[300]};
    border-radius: 0;
    background: ${({ theme }) => theme.color.white};
  }
  [role='menu'] > * + * {
    border-top: 1px solid ${({ theme }) => theme.color.neutral[300]};
  }
`;

const Heading = styled.div`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  padding: 0.25rem 0.75rem;
  min-width: 11rem;
  min-height: 2rem;
  background: ${({ theme }) => theme.color.neutral[500]};
  color: ${({ theme }) => theme.color.white};
  font: 600 0.875rem ${({ theme }) => theme.font.family};
`;

/**
 * Breaking anywhere lets a long unbroken label wrap instead of widening the menu.
 */
const Row = styled.button`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  padding: 0.375rem 0.75rem;
  width: 100%;
  min-width: 11rem;
  min-height: 2.5rem;
  border: 0;
  background: ${({ theme }) => theme.color.white};
  color: ${({ theme }) => theme.color.neutral[600]};
  font: 600 0.875rem ${({ theme }) => theme.font.family};
  text-align: left;
  overflow-wrap: anywhere;
  cursor: pointer;

  &:hover,
  &:focus-visible {
    outline: none;
    background: ${({ theme }) => theme.color.neutral[50]};
  }
`;

const Circle = styled.span`
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  box-sizing: border-box;
  margin-right: 0.4rem;
  width: 1.6rem;
  height: 1.6rem;
  border: 1px solid ${({ theme }) => theme.color.neutral[500]};
  border-radius: 50%;
  overflow: hidden;
`;

const PlainIcon = styled(Icon)`
  margin-right: 0.4rem;
`;
