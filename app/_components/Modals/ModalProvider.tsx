import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { history } from 'app/_helpers/history';
import { PlaceContext } from 'app/_helpers/unsavedWork/places';
import {
  type ReactNode,
  use,
  useEffect,
  useLayoutEffect,
  useMemo,
  useReducer,
  useRef,
} from 'react';
import { ActiveModal } from './ActiveModal';
import { ModalContext, type ModalContextValue, noProvider } from './ModalContext';
import type { ModalOptions } from './ModalOptions';
import type { ModalType } from './ModalType';
import type { ModalBodyProps } from './modalMap';
import { changeModalStack, noModals } from './modalStack';

interface ModalProviderProps<Kind extends ModalType> {
  /** Opens the default dialog on mount, and again whenever one of the default props changes. */
  open?: boolean;
  defaultModalType?: Kind;
  defaultModalProps?: ModalOptions;
  defaultModalBodyProps?: ModalBodyProps<Kind>;
  children?: ReactNode;
}

const nothing = {};

/** Holds and renders the stack of open dialogs for its subtree. */
export function ModalProvider<Kind extends ModalType>({
  open = false,
  defaultModalType,
  defaultModalProps = nothing,
  defaultModalBodyProps,
  children,
}: ModalProviderProps<Kind>) {
  const [{ entries, modalHasRoute }, change] = useReducer(changeModalStack, noModals);
  const rendered = useRef(entries);
  const lastId = useRef(0);
  const place = use(PlaceContext);
  // The outermost provider is there on every screen.
  const isOutermost = use(ModalContext) === noProvider;
  useLayoutEffect(() => {
    rendered.current = entries;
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
      closeAllModals: () => change({ type: 'leave' }),
      closeModalsOnNavigation: (path: string) => change({ type: 'leave', path }),
      closeOwn: (id: number) => change({ type: 'closeOwn', id, rendered: rendered.current }),
    };
  }, []);

  useEffect(() => {
    if (open) actions.push(defaultModalType, defaultModalProps, defaultModalBodyProps);
  }, [open, defaultModalType, defaultModalProps, defaultModalBodyProps, actions]);

  // The previous member's dialogs must not stay open over the sign-in screen.
  useEffect(() => onSessionChange(() => change({ type: 'clear' })), []);

  const isOpen = entries.length > 0;
  const { openModal, closeModal, closeAllModals, closeModalsOnNavigation } = actions;
  const value = useMemo(
    () => ({
      isOpen,
      modalHasRoute,
      openModal,
      closeModal,
      closeAllModals,
      closeModalsOnNavigation,
    }),
    [isOpen, modalHasRoute, openModal, closeModal, closeAllModals, closeModalsOnNavigation],
  );
  return (
    <ModalContext value={value}>
      {entries.map((entry, depth) => (
        <ActiveModal
          key={entry.id}
          entry={entry}
          depth={depth}
          parent={isOutermost ? undefined : place}
          onClose={actions.closeOwn}
        />
      ))}
      {children}
    </ModalContext>
  );
}
