import type { ComponentType, MouseEvent } from 'react';
import { useMenuAnchor } from './useMenuAnchor';

interface ButtonWithMenuProps {
  ButtonElement: ComponentType<{
    onClick: (event: MouseEvent<HTMLElement>) => void;
    active: boolean;
  }>;
  MenuElement: ComponentType<{ anchorEl: HTMLElement; open: true; onClose: () => void }>;
}

/** A button that opens a menu below itself. Both components must be stable across renders. */
export function ButtonWithMenu({ ButtonElement, MenuElement }: ButtonWithMenuProps) {
  const { anchor, open, close } = useMenuAnchor();
  return (
    <>
      <ButtonElement onClick={open} active={anchor !== null} />
      {anchor && <MenuElement anchorEl={anchor} open onClose={close} />}
    </>
  );
}
