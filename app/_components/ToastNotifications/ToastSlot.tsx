import { css, keyframes } from '@emotion/react';
import { announced } from 'app/_helpers/announce';
import { styled } from 'lib/styling';
import { memo, useEffect } from 'react';
import { DefaultToast } from './DefaultToast';
import { keepControlsClear, moveToasts } from './keepClear';
import { InToastRegion } from './ToastRegion';
import type { Toast, ToastAnchor } from './toastQueue';
import { useToastTimers } from './useToastTimers';

/** A ref for a toast at this edge of the window, called once it is on screen. */
const arrival = (edge: 'top' | 'bottom') => (toast: HTMLElement | null) => {
  keepControlsClear(toast, edge);
  // Errors have the role of an alert, which is read out by itself.
  if (!toast?.querySelector('[role=alert]')) announced(toast);
};
const onShownAt = { top: arrival('top'), bottom: arrival('bottom') };

const TOP_CENTER: ToastAnchor = { vertical: 'top', horizontal: 'center' };
const MOTION = { enter: 225, exit: 195 };

interface ToastSlotProps {
  toast: Toast;
  /** Still waiting for room on the screen. */
  hidden: boolean;
  onTimedOut: (id: number) => void;
  onGone: (id: number) => void;
}

/** Renders one toast at its anchor, with its enter and exit animations. */
export const ToastSlot = memo(function ToastSlot({
  toast,
  hidden,
  onTimedOut,
  onGone,
}: ToastSlotProps) {
  const { key, message, content, leaving } = toast;
  const { anchorOrigin = TOP_CENTER, transitionDuration = MOTION } = toast;
  const timers = useToastTimers(toast, transitionDuration.exit, onTimedOut, onGone);
  const onShown = onShownAt[anchorOrigin.vertical];
  // Those that are left take its place, which may be over a dialog's buttons.
  useEffect(() => () => moveToasts(), []);
  return (
    <InToastRegion anchor={anchorOrigin}>
      <Slot
        ref={hidden ? undefined : onShown}
        hidden={hidden}
        leaving={leaving}
        anchor={anchorOrigin}
        enter={transitionDuration.enter}
        exit={transitionDuration.exit}
        {...timers}
      >
        <Shrinking>
          <Padded>
            {content ? content(key, message) : <DefaultToast id={key} text={message} />}
          </Padded>
        </Shrinking>
      </Slot>
    </InToastRegion>
  );
});

const fromAbove = keyframes`from { opacity: 0; transform: translateY(-1.5rem); }`;
const fromBelow = keyframes`from { opacity: 0; transform: translateY(1.5rem); }`;
const appear = keyframes`from { opacity: 0; }`;

interface SlotProps {
  leaving?: boolean;
  anchor: ToastAnchor;
  enter: number;
  exit: number;
}

/** Closes the gap that a leaving toast makes, so that the others glide into place. */
const Slot = styled.div<SlotProps>`
  display: grid;
  grid-template-rows: 1fr;
  min-width: min(18rem, 100%);
  max-width: min(37.5rem, 100%);
  pointer-events: auto;
  &[hidden] {
    display: none;
  }
  animation: ${({ anchor }) => (anchor.vertical === 'top' ? fromAbove : fromBelow)}
    ${({ enter }) => enter}ms ease-out;
  transition:
    opacity ${({ exit }) => exit}ms,
    grid-template-rows ${({ exit }) => exit}ms;
  ${({ leaving }) =>
    leaving &&
    css`
      grid-template-rows: 0fr;
      opacity: 0;
      pointer-events: none;
    `}
  @media (prefers-reduced-motion: reduce) {
    animation-name: ${appear};
  }
`;

const Shrinking = styled.div`
  min-width: 0;
  min-height: 0;
`;

const Padded = styled.div`
  padding: 0.25rem 0;
`;
