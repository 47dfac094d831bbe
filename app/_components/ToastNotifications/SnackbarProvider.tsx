import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { stackingLevels, styled } from 'lib/styling';
import { type ReactNode, useEffect, useMemo, useReducer, useRef } from 'react';
import { InToastRegion, ToastRegion } from './ToastRegion';
import { ToastSlot } from './ToastSlot';
import { BLOCKING_KEY, changeToasts, onScreen } from './toastQueue';
import { type Snackbar, SnackbarContext } from './useSnackbar';

/** Shows the toasts of its subtree, in a queue of its own. */
export function SnackbarProvider({ children }: { children: ReactNode }) {
  const [queue, change] = useReducer(changeToasts, []);
  const lastId = useRef(0);
  const snackbar = useMemo<Snackbar>(
    () => ({
      enqueueSnackbar: (message, { key, ...options } = {}) => {
        lastId.current += 1;
        const id = lastId.current;
        const toast = { ...options, id, key: key ?? `toast-${id}`, message };
        change({ type: 'enqueue', toast });
        return toast.key;
      },
      closeSnackbar: (key) => change({ type: 'close', key }),
    }),
    [],
  );
  const slot = useMemo(
    () => ({
      onTimedOut: (id: number) => change({ type: 'timedOut', id }),
      onGone: (id: number) => change({ type: 'gone', id }),
    }),
    [],
  );
  // The next member must not see the previous member's toasts.
  useEffect(() => onSessionChange(() => change({ type: 'clear' })), []);

  const shown = onScreen(queue);
  return (
    <SnackbarContext value={snackbar}>
      <ToastRegion>
        {children}
        {shown.some(({ key, leaving }) => key === BLOCKING_KEY && !leaving) && <BlockingLayer />}
        {queue.map((toast) => {
          const isShown = shown.includes(toast);
          if (!isShown && !toast.worksUnseen) return null;
          return <ToastSlot key={toast.id} toast={toast} hidden={!isShown} {...slot} />;
        })}
      </ToastRegion>
    </SnackbarContext>
  );
}

/** An open menu would sit above the layer, so close it with a synthetic Escape. */
function closeOpenMenu() {
  const escapeKey = new KeyboardEvent('keydown', { key: 'Escape', bubbles: true });
  document.activeElement?.closest('[role=menu], [role=listbox]')?.dispatchEvent(escapeKey);
}

/** Leaves the browser's own shortcuts alone. */
function swallow(event: KeyboardEvent) {
  if (event.ctrlKey || event.metaKey || event.altKey) return;
  event.preventDefault();
  event.stopPropagation();
}

/** Blocks all pointer and keyboard input. */
function BlockingLayer() {
  useEffect(() => {
    closeOpenMenu();
    window.addEventListener('keydown', swallow, true);
    return () => window.removeEventListener('keydown', swallow, true);
  }, []);
  return (
    <InToastRegion>
      <Shade />
    </InToastRegion>
  );
}

const Shade = styled.div`
  position: fixed;
  inset: 0;
  z-index: ${stackingLevels.blockingLayer};
  background: rgba(0, 0, 0, 0.5);
`;
