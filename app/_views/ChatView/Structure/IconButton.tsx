import { default as Tooltip } from 'app/_components/Tooltip/Tooltip';
import { Glyph } from 'lib/components/Glyph';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { neutral } from 'lib/theme/themed';

interface IconButtonProps {
  icon: StyledIcon;
  /** The tooltip and the accessible name. */
  title: string;
  isPrimary?: boolean;
  onClick: () => void;
}

/** Keeps the tooltip inside the page's landmarks. */
const inMain = { popper: { container: () => document.querySelector('main') } };

/** A small button beside or below a chat input. */
export const IconButton = ({ icon, title, isPrimary, onClick }: IconButtonProps) => (
  <Tooltip title={title} placement="top" disableInteractive slotProps={inMain}>
    <Square type="button" isPrimary={isPrimary} onClick={() => onClick()}>
      <Glyph icon={icon} />
    </Square>
  </Tooltip>
);

const Square = styled.button<{ isPrimary?: boolean }>`
  display: flex;
  flex: none;
  align-items: center;
  justify-content: center;
  width: 2.25rem;
  height: 2.25rem;
  padding: 0;
  border: 0;
  border-radius: 0.375rem;
  background: none;
  color: ${(props) => (props.isPrimary ? brandTextColor('primary') : neutral(600))(props)};
  font-size: 1.125rem;
  cursor: pointer;

  @media (hover: hover) {
    &:hover {
      background: ${neutral(100)};
    }
  }
`;
