import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { history } from 'app/_helpers/history';
import { type ReactNode, useEffect, useLayoutEffect, useMemo, useReducer, useRef } from 'react';
import { ActiveModal } from './ActiveModal';
import { ModalContext, type ModalContextValue } from './ModalContext';
import type { ModalOptions } from './ModalOptions';
import type { ModalType } from './ModalType';
import { changeModalStack, noModals } from './modalStack';

interface ModalProviderProps {
  /** Opens the default dialog at the start, and again whenever one of its properties changes. */
  open?: boolean;
  defaultModalType?: ModalType;
  defaultModalProps?: ModalOptions;
  defaultModalBodyProps?: object;
  children?: ReactNode;
}

const nothing = {};

/** Keeps the open dialogs of its part of the screen on a stack and draws them. */
export function ModalProvider({
  open = false,
  defaultModalType,
  defaultModalProps = nothing,
  defaultModalBodyProps = nothing,
  children,
}: ModalProviderProps) {
  const [{ entries, modalHasRoute }, change] = useReducer(changeModalStack, noModals);
  const drawn = useRef(entries);
  const lastId = useRef(0);
  useLayoutEffect(() => {
    drawn.current = entries;
  }, [entries]);

  const actions = useMemo(() => {
    const push = (
      modalType?: ModalType,
      modalProps = nothing,
      modalBodyProps: object = nothing,
    ) => {
      lastId.current += 1;
      const entry = { id: lastId.current, modalType, modalProps, modalBodyProps };
      change({ type: 'open', entry, path: history.location.pathname });
    };
    const openModal: ModalContextValue['openModal'] = push;
    return {
      push,
      openModal,
      closeModal: () => change({ type: 'closeTop' }),
      leaveModalsBehind: (path: string) => change({ type: 'leave', path }),
      closeOwn: (id: number) => change({ type: 'closeOwn', id, drawn: drawn.current }),
    };
  }, []);

  useEffect(() => {
    if (open) actions.push(defaultModalType, defaultModalProps, defaultModalBodyProps);
  }, [open, defaultModalType, defaultModalProps, defaultModalBodyProps, actions]);

  /** Nobody may find the last member's dialogs over the sign-in screen. */
  useEffect(() => onSessionChange(() => change({ type: 'clear' })), []);

  const isOpen = entries.length > 0;
  const { openModal, closeModal, leaveModalsBehind } = actions;
  const value = useMemo(
    () => ({ isOpen, modalHasRoute, openModal, closeModal, leaveModalsBehind }),
    [isOpen, modalHasRoute, openModal, closeModal, leaveModalsBehind],
  );
  return (
    <ModalContext value={value}>
      {entries.map((entry, depth) => (
        <ActiveModal key={entry.id} entry={entry} depth={depth} onClose={actions.closeOwn} />
      ))}
      {children}
    </ModalContext>
  );
}
