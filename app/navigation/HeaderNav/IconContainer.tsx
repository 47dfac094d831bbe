import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import type { ReactNode } from 'react';
import { StyleIconContainer } from './headerButtons';

/** The box of the button at the left end of the header. */
export const IconContainer = ({ children }: { children: ReactNode }) => (
  <ShowHideWrapper id="header-icon-container">
    <StyleIconContainer>{children}</StyleIconContainer>
  </ShowHideWrapper>
);
