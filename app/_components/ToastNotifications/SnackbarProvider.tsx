import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { type ReactNode, useEffect, useMemo, useReducer, useRef } from 'react';
import { BlockingLayer } from './BlockingLayer';
import { ToastRegion } from './ToastRegion';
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
        {shown.map((toast) => (
          <ToastSlot key={toast.id} toast={toast} {...slot} />
        ))}
      </ToastRegion>
    </SnackbarContext>
  );
}
