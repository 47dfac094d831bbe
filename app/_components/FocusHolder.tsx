import { isFocusLost } from 'app/_helpers/isFocusLost';
import { styled } from 'lib/styling';
import { type ReactNode, useEffect, useRef } from 'react';

/**
 * Wraps removable rows. One that is removed, often after its dialog has closed, would take the focus
 * with it, so the nearest focusable element around it gets the focus.
 */
export function FocusHolder({ children }: { children: ReactNode }) {
  const focused = useRef<HTMLElement>(null);
  const holder = useRef<HTMLElement>(null);
  useEffect(() => {
    const isLost = focused.current?.isConnected === false;
    if (isLost && isFocusLost()) {
      holder.current?.focus({ preventScroll: true });
    }
  });
  return (
    <Rows
      tabIndex={-1}
      onFocus={({ target }) => {
        focused.current = target;
        holder.current = target.parentElement?.closest<HTMLElement>('[tabindex]') ?? null;
      }}
    >
      {children}
    </Rows>
  );
}

const Rows = styled.div`
  outline: 0;
`;
