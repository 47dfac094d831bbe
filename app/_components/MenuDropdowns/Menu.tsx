import type { PopoverActions, PopoverProps } from '@mui/material/Popover';
import { Popover } from 'app/_components/Popover';
import { stackingLevels, styled } from 'lib/styling';
import { type ReactNode, type RefObject, useLayoutEffect, useRef } from 'react';
import { useMenuName } from './useMenuName';

const isInWindow = ({ top, right, bottom, left }: DOMRect) =>
  top >= 0 && left >= 0 && bottom <= window.innerHeight && right <= window.innerWidth;

/** Repositions a popover when its content grows past the window's edge, before the next paint. */
function useKeepInWindow<T extends HTMLElement>(popover: RefObject<PopoverActions | null>) {
  const content = useRef<T>(null);
  useLayoutEffect(() => {
    const element = content.current;
    if (!element) return;
    const observer = new ResizeObserver(() => {
      if (!isInWindow(element.getBoundingClientRect())) popover.current?.updatePosition();
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, [popover]);
  return content;
}

interface MenuProps extends PopoverProps {
  /** Id of the header that names it. Without one, it is called like what opened it. */
  labelledBy?: string;
}

/** A dark popover at the bottom left corner of its anchor. */
export function Menu({ children, labelledBy, ...popover }: MenuProps) {
  const label = useMenuName(popover.anchorEl);
  const actions = useRef<PopoverActions>(null);
  return (
    <Sheet
      action={actions}
      anchorOrigin={{ vertical: 'bottom', horizontal: 'left' }}
      transformOrigin={{ vertical: 'top', horizontal: 'left' }}
      transitionDuration={0}
      // The popover is modal: it traps the focus and hides the page from screen readers.
      slotProps={{
        paper: { role: 'dialog', 'aria-label': label, 'aria-labelledby': labelledBy },
      }}
      {...popover}
    >
      <Content popover={actions}>{children}</Content>
    </Sheet>
  );
}

interface ContentProps {
  popover: RefObject<PopoverActions | null>;
  children: ReactNode;
}

/** A separate component, so that the resize observer starts when the popover's content mounts. */
const Content = ({ popover, children }: ContentProps) => (
  <div ref={useKeepInWindow<HTMLDivElement>(popover)}>{children}</div>
);

const Sheet = styled(Popover)`
  z-index: ${stackingLevels.menu};

  .MuiPopover-paper {
    border-radius: 0.375rem;
    background: ${({ theme }) => theme.color.neutral[600]};
    color: ${({ theme }) => theme.color.white};
    --accent: currentColor;
  }
  ul {
    margin: 0;
    padding: 0;
  }
`;
