import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import type { StyledIcon as IconData } from 'lib/icons/iconStyle';
import type { MouseEventHandler } from 'react';
import { StyledIcon, StyleIconContainer } from './headerButtons';

interface HeaderButtonProps {
  /** Name of the show/hide setting with which administrators can hide the button. */
  id: string;
  icon: IconData;
  title: string;
  onClick?: MouseEventHandler;
  /** Called on hover and focus, to load what the click will need. */
  preload?: () => void;
}

/** One of the buttons at the right end of the header. */
export const HeaderButton = ({ id, preload, ...button }: HeaderButtonProps) => (
  <ShowHideWrapper id={id}>
    <StyleIconContainer onPointerEnter={preload} onFocus={preload}>
      <StyledIcon {...button} />
    </StyleIconContainer>
  </ShowHideWrapper>
);
