import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { KEEP_CLEAR } from 'app/_components/ToastNotifications/keepClear';
import type { ReactNode } from 'react';
import { StyleIconContainer } from './headerButtons';

/** The box of the button at the left end of the header. */
export const IconContainer = ({ children }: { children: ReactNode }) => (
  <ShowHideWrapper id="header-icon-container">
    <StyleIconContainer {...KEEP_CLEAR}>{children}</StyleIconContainer>
  </ShowHideWrapper>
);
