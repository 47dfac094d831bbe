import type { PopoverProps } from '@mui/material/Popover';
import { styled } from 'lib/styling';
import { type KeyboardEvent, type ReactNode, useLayoutEffect, useRef } from 'react';
import { useMenuName } from './useMenuName';

interface MenuRowsProps {
  open: boolean;
  /** What has opened the menu, which is called like it. */
  anchorEl: PopoverProps['anchorEl'];
  children: ReactNode;
  /** Called on Tab, which should close the menu. */
  onLeave?: (event: KeyboardEvent) => void;
}

function rowAfter(key: string, rows: HTMLElement[]) {
  const current = rows.indexOf(document.activeElement as HTMLElement);
  switch (key) {
    case 'ArrowDown':
      return rows[(current + 1) % rows.length];
    case 'ArrowUp':
      return rows.at(Math.max(current, 0) - 1);
    case 'Home':
      return rows[0];
    case 'End':
      return rows.at(-1);
    default:
      return undefined;
  }
}

/** The rows of a menu. Takes the focus on opening; the arrow keys move it between rows. */
export function MenuRows({ open, anchorEl, children, onLeave }: MenuRowsProps) {
  const label = useMenuName(anchorEl);
  const list = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    if (open) list.current?.focus({ preventScroll: true });
  }, [open]);

  const onKeyDown = (event: KeyboardEvent<HTMLDivElement>) => {
    const rows = event.currentTarget.querySelectorAll<HTMLElement>('[role^=menuitem]');
    const next = rowAfter(event.key, [...rows]);
    if (next) next.focus();
    if (event.key === 'Tab') onLeave?.(event);
    if (next || event.key === 'Tab') event.preventDefault();
  };
  return (
    <List ref={list} role="menu" aria-label={label} tabIndex={-1} onKeyDown={onKeyDown}>
      {children}
    </List>
  );
}

const List = styled.div`
  outline: none;
`;
