import { docked } from 'app/_helpers/scrollIntoView';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import { styled } from 'lib/styling';
import type { ComponentProps } from 'react';
import { KEEP_CLEAR } from './ToastNotifications/keepClear';

/** The height of a bar with one row of buttons, for the scroll padding of what it stands in. */
export const DOCKED_BAR_HEIGHT = '3.5rem';

/** How far below a scrolling area's content its edge is. Set it where the area has a padding there. */
export const DOCKED_BELOW = '--docked-below';

/**
 * A row of buttons that stays in view at the lower end of a scrolling area. It is opaque and as wide
 * as the area, so that it never lies over a part of a control: what it hides can be scrolled up. In
 * a very low window it stays at the end of the content.
 */
export const DockedBar = (props: ComponentProps<'div'>) => (
  <Bar {...KEEP_CLEAR} {...docked('bottom')} {...props} />
);

const Bar = styled.div`
  position: sticky;
  bottom: calc(-1 * var(${DOCKED_BELOW}, 0px));
  z-index: 2;
  display: flex;
  gap: 0.5rem;
  padding: 0.5rem;
  background: ${({ theme }) => theme.color.white};
  @media ${({ theme }) => theme.mediaBreakpoints.low} {
    position: static;
  }
`;

/** A message that stays in sight above a long form. In a very low window it makes room for the form. */
export const StickyBanner = (props: ComponentProps<typeof FullWidthBanner>) => (
  <Banner {...docked('top')} {...props} />
);

const Banner = styled(FullWidthBanner)`
  position: sticky;
  top: 0.5rem;
  z-index: 2;
  @media ${({ theme }) => theme.mediaBreakpoints.low} {
    position: static;
  }
`;
