import { styled } from 'lib/styling';
import { type KeyboardEvent, type ReactNode, useLayoutEffect, useRef } from 'react';

interface MenuRowsProps {
  open: boolean;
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
export function MenuRows({ open, children, onLeave }: MenuRowsProps) {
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
    <List ref={list} role="menu" tabIndex={-1} onKeyDown={onKeyDown}>
      {children}
    </List>
  );
}

const List = styled.div`
  outline: none;
`;
