import { history } from 'app/_helpers/history';
import { styled } from 'lib/styling';
import { type ComponentProps, type ReactNode, type TouchEvent, useRef } from 'react';
import { ToastBox } from './ToastBox';
import { ToastCross } from './ToastCross';
import { useSnackbar } from './useSnackbar';

/** Pixels; only touch counts, and the page may still scroll. */
const NOTIFICATION_SWIPE_CONFIG = { delta: 10 };

/** Touch handlers that fire once per upward swipe, as soon as it passes the threshold. */
function useSwipeUp(onSwipe: () => void) {
  const start = useRef<{ x: number; y: number }>(null);
  return {
    onTouchStart: ({ touches }: TouchEvent) => {
      const touch = touches[0];
      start.current = touch ? { x: touch.clientX, y: touch.clientY } : null;
    },
    onTouchMove: ({ touches }: TouchEvent) => {
      const touch = touches[0];
      if (!start.current || !touch) return;
      const up = start.current.y - touch.clientY;
      if (up <= NOTIFICATION_SWIPE_CONFIG.delta || up < Math.abs(start.current.x - touch.clientX))
        return;
      start.current = null;
      onSwipe();
    },
  };
}

interface NotificationToastProps extends Omit<ComponentProps<'div'>, 'id'> {
  /** The toast's key. */
  id: string;
  /** The URL that a click navigates to. */
  url: string;
  children: ReactNode;
}

/** A notification that navigates on click. Swiping up dismisses all toasts. */
export function NotificationToast({ id, url, children, ...rest }: NotificationToastProps) {
  const { closeSnackbar } = useSnackbar();
  const swipe = useSwipeUp(() => closeSnackbar());
  const follow = () => {
    history.push(url);
    closeSnackbar();
  };
  return (
    <div {...rest} {...swipe}>
      <ToastBox role="status" boxWidth="22rem">
        <ContentButton type="button" onClick={follow}>
          {children}
        </ContentButton>
        <ToastCross id={id} />
      </ToastBox>
    </div>
  );
}

const ContentButton = styled.button`
  display: flex;
  flex: 1;
  align-items: center;
  gap: 0.5rem;
  min-width: 0;
  padding: 0.5rem;
  border: 0;
  border-radius: 0.375rem;
  background: none;
  color: inherit;
  text-align: left;
  cursor: pointer;
  &:focus-visible {
    outline: 2px solid currentColor;
    outline-offset: -2px;
  }
`;

/** The lines of a notification. */
export const Lines = styled.span`
  display: flex;
  flex-direction: column;
  gap: 0.25rem;
  min-width: 0;
  overflow-wrap: anywhere;
`;
