import type { PopoverProps } from '@mui/material/Popover';
import { SwitchLook } from 'app/_components/FormElements/Checkbox/switchLook';
import { Icon } from 'lib/components/Icon';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { styled, useTheme } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';
import type { MouseEvent, ReactNode } from 'react';
import { ShowHideWrapper } from '../ShowHideWrapper/ShowHideWrapper';
import { Menu } from './Menu';
import { MenuRows } from './MenuRows';

export interface ActionMenuItem {
  id: string;
  type?: 'divider' | 'action';
  label?: ReactNode;
  icon?: StyledIcon | null;
  /** Rendered instead of the icon. */
  iconComponent?: ReactNode;
  active?: boolean;
  /** Shows a switch, on while the item is active, in place of an icon. */
  isToggle?: boolean;
  onClick?: (event: MouseEvent) => void;
}

export interface ActionMenuProps extends PopoverProps {
  items?: ActionMenuItem[];
}

/** A menu of actions. Selecting one closes it. */
export function ActionMenu({ items = [], ...menu }: ActionMenuProps) {
  const close = (event: object) => menu.onClose?.(event, 'backdropClick');
  const choose = (item: ActionMenuItem) => (event: MouseEvent) => {
    event.stopPropagation();
    item.onClick?.(event);
    close(event);
  };
  return (
    <Menu {...menu}>
      <MenuRows open={menu.open} anchorEl={menu.anchorEl} onLeave={close}>
        {items.map((item) => (
          <ShowHideWrapper key={item.id} id={`menu-item-${item.id}`} variant="inner">
            <Entry item={item} onClick={choose(item)} />
          </ShowHideWrapper>
        ))}
      </MenuRows>
    </Menu>
  );
}

function Entry({ item, onClick }: { item: ActionMenuItem; onClick: (event: MouseEvent) => void }) {
  const content = (
    <>
      <ItemIcon item={item} />
      {item.label}
    </>
  );
  if (item.type === 'divider') return <Divider onClick={onClick}>{content}</Divider>;
  return (
    <Row
      type="button"
      tabIndex={-1}
      onClick={onClick}
      {...(item.isToggle
        ? { role: 'menuitemcheckbox', 'aria-checked': Boolean(item.active) }
        : { role: 'menuitem' })}
    >
      {content}
    </Row>
  );
}

/** The switch, icon or indent before the label. */
function ItemIcon({ item: { isToggle, active, icon, iconComponent } }: { item: ActionMenuItem }) {
  const { primary, white, neutral } = useTheme().color;
  if (isToggle) return <Icon iconComponent={<SwitchLook data-on={active} />} />;
  if (iconComponent) return iconComponent;
  if (!icon) return <Indent />;
  return <Icon icon={icon} color={active ? readableOn(neutral[600], primary) : white} />;
}

const Divider = styled.div`
  display: flex;
  align-items: center;
  padding: 0.5rem 0.75rem 0.5rem 0;
  font: 600 0.875rem ${({ theme }) => theme.font.family};
`;

const Row = styled.button`
  display: flex;
  align-items: center;
  padding: 0 0.75rem 0 0;
  width: 100%;
  height: 2.5rem;
  border: 0;
  background: none;
  color: ${({ theme }) => theme.color.white};
  font: 600 0.875rem ${({ theme }) => theme.font.family};
  text-align: left;
  white-space: nowrap;
  cursor: pointer;

  &:hover,
  &:focus-visible {
    outline: none;
    background: ${({ theme }) => theme.color.neutral[500]};
  }
  &:active {
    background: ${({ theme }) => theme.color.neutral[700]};
  }
`;

const Indent = styled.span`
  width: 0.5rem;
`;
