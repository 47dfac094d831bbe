import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faXmark } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { createContext, type ReactNode, use, useId } from 'react';
import { Menu } from './Menu';
import { MenuList, type MenuListProps } from './MenuList';

export interface AnchoredMenuProps {
  anchorEl: HTMLElement;
  open: boolean;
  onClose: () => void;
}

interface ListMenuHeaderProps {
  icon?: IconDefinition;
  headerText?: ReactNode;
}

/** A popover that lists names under a header. */
export function DefaultListMenu({
  anchorEl,
  open,
  icon,
  headerText,
  ...list
}: AnchoredMenuProps & ListMenuHeaderProps & MenuListProps) {
  return (
    <ListMenuFrame anchorEl={anchorEl} open={open} onClose={list.onClose}>
      <ListMenuHeader icon={icon} headerText={headerText} />
      <MenuList {...list} />
    </ListMenuFrame>
  );
}

/** The header's id, by which it names its popover. */
const HeaderId = createContext<string | undefined>(undefined);

/** A popover with a `ListMenuHeader`, and a close button in its top right corner. */
export function ListMenuFrame({ children, ...menu }: AnchoredMenuProps & { children: ReactNode }) {
  const label = useTranslate({ id: 'close' });
  const headerId = useId();
  return (
    <Menu {...menu} labelledBy={headerId}>
      <Box>
        <Close type="button" aria-label={label} onClick={() => menu.onClose()}>
          <Glyph icon={faXmark} />
        </Close>
        <HeaderId value={headerId}>{children}</HeaderId>
      </Box>
    </Menu>
  );
}

export const ListMenuHeader = ({ icon, headerText }: ListMenuHeaderProps) => (
  <Header id={use(HeaderId)}>
    {icon && <Glyph icon={icon} />}
    {headerText}
  </Header>
);

const Box = styled.div`
  position: relative;
  width: 17rem;
  max-width: 100%;
`;

const Header = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  height: 2.5rem;
  padding: 0 2.5rem 0 0.75rem;
  font-weight: 700;
  font-size: 0.875rem;
`;

const Close = styled.button`
  position: absolute;
  top: 0;
  right: 0;
  /* Above a tab header. */
  z-index: 11;
  width: 2.5rem;
  height: 2.5rem;
  border: 0;
  background: none;
  color: inherit;
  font-size: 1rem;
  cursor: pointer;

  &:focus-visible {
    outline: 2px solid currentcolor;
    outline-offset: -4px;
  }
`;
