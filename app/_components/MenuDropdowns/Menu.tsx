import Popover, { type PopoverProps } from '@mui/material/Popover';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';
import { useKeepInWindow } from './useKeepInWindow';

/** A dark sheet that hangs from the bottom left corner of its anchor. */
export function Menu({ children, ...popover }: PopoverProps) {
  return (
    <Sheet
      anchorOrigin={{ vertical: 'bottom', horizontal: 'left' }}
      transformOrigin={{ vertical: 'top', horizontal: 'left' }}
      transitionDuration={0}
      {...popover}
    >
      <Content>{children}</Content>
    </Sheet>
  );
}

/** Mounted with the open sheet only, so that it watches what is really there. */
const Content = ({ children }: { children: ReactNode }) => (
  <div ref={useKeepInWindow<HTMLDivElement>()}>{children}</div>
);

const Sheet = styled(Popover)`
  z-index: 14000;

  .MuiPopover-paper {
    border-radius: 0.375rem;
    background: ${({ theme }) => theme.color.neutral[600]};
    color: ${({ theme }) => theme.color.white};
  }
  ul {
    margin: 0;
    padding: 0;
  }
`;
